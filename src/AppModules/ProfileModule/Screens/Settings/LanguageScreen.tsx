/*
 * Lists the languages that the country's config offers as one radio group and makes the pressed
 * one the app's language. Both the current language and the offered ones come from the store;
 * getSelectedLanguage turns them into one record, and the row with its code has the tick. A press
 * goes through one handler, which logs the choice, dispatches it and then, in most cases, closes
 * the screen. The title follows the texts, so it is set again when they change.
 */
import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { updateDefaultLanguage } from '#/K3VBaseModule/AppState/StartupActions';
import { getLanguage } from '#/K3VBaseModule/Config/AppConfig';
import type { LanguageRecord } from '#/K3VBaseModule/Config/CountryModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { goBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import {
  getDefaultLanguageName,
  getSelectedLanguage,
} from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { BackRow } from './BackRow';
import { ChoiceRow } from './ChoiceRow';
import { getDescriptionText } from './languageTexts';

/**
 * The first id is only a prefix: the row adds the language code, so 'en-gb' gives
 * 'select_languageen-gb'. The other ids are the same in each row.
 */
const VIEW_ID = {
  SELECT_LANGUAGE: 'select_language',
  LANGUAGE_ID: 'language_id',
  LANGUAGE_TEXT: 'language_text',
  LANGUAGE_DESC: 'language_desc',
  TICK_ICON: 'tick_icon',
} as const;

/** The languages of the country. A chosen one replaces the app's texts while it runs. */
export default function LanguageScreen({ navigation }: ScreenProps) {
  const texts = useTexts();
  const styles = useStyles();
  const isWide = useIsWide();
  const dispatch = useAppDispatch();
  const current = useAppSelector(({ appState }) => appState.language);
  // The config response may be absent. Then `offered` is undefined, and each use below passes that
  // on instead of failing.
  const offered = useAppSelector(({ appState }) => appState.s3ConfigResponse?.language);
  const selected = getSelectedLanguage(current, offered?.default);
  // A record and not a plain name: getDescriptionText compares its `name` with that of each row to
  // add the default mark.
  const ofCountry = getDefaultLanguageName(offered?.default);

  useEffect(() => logScreen(ANALYTICS_SCREENS.CHANGE_LANGUAGE), []);
  // A layout effect sets the title before the screen is painted. `texts` is a dependency so that
  // the header does not stay in the old language.
  useLayoutEffect(
    () => navigation.setOptions({ headerTitle: texts.LANGUAGE }),
    [navigation, texts],
  );

  function handleLanguageSelection(item: LanguageRecord) {
    // A second press would close the screen below too.
    if (!navigation.isFocused()) return;
    logAction(ANALYTICS_SCREENS.CHANGE_LANGUAGE, ANALYTICS_EVENTS.SELECT_LANGUAGE, {
      language: item.code,
    });
    // The choice is dispatched before the screen closes. Where the condition below does not hold,
    // the screen simply stays open.
    dispatch(updateDefaultLanguage(item, true, false));
    // From an address there may be only another page to go back to, and its load would end the change.
    if (navigation.canGoBack() || !isWeb()) goBack();
  }

  // An item without a code never has the tick: without the Boolean test, a missing code would
  // equal a missing selected code. Rows are keyed by position, so neither a missing nor a repeated
  // code upsets the list.
  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_REGULAR} aria-label={texts.LANGUAGE}>
      <View style={styles.page}>
        {isWide && <BackRow title={texts.LANGUAGE} />}
        <ScrollView
          role="radiogroup"
          aria-label={texts.LANGUAGE}
          showsVerticalScrollIndicator={false}
        >
          {getLanguage(offered?.default, offered?.options).map((item, at) => (
            <ChoiceRow
              key={at}
              title={item.name ?? ''}
              description={getDescriptionText(item, ofCountry)}
              isSelected={Boolean(item.code) && item.code === selected.code}
              screenName={ANALYTICS_SCREENS.CHANGE_LANGUAGE}
              ids={{
                row: VIEW_ID.SELECT_LANGUAGE + (item.code ?? ''),
                content: VIEW_ID.LANGUAGE_ID,
                title: VIEW_ID.LANGUAGE_TEXT,
                description: VIEW_ID.LANGUAGE_DESC,
                tick: VIEW_ID.TICK_ICON,
              }}
              onPress={() => handleLanguageSelection(item)}
            />
          ))}
        </ScrollView>
      </View>
    </ModalWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
}));
