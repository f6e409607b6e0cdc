import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CardTitleBar } from '#/K3VBaseModule/UI/CustomUI/Card/CardTitleBar';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { FilterTakeawayTabBar } from '../../Components/Filter/FilterTakeawayTabBar';
import { filterSteps } from '../../Components/Filter/filterSteps';
import { selectHasChoices } from '../../Components/Filter/listChoices';
import { SectionButton } from '../../Components/Filter/SectionButton';
import { FILTER_OBJ_KEYS, SCREEN_NAME } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { useListBehind } from './useListBehind';

const MAIN_LIST: FilteredList = {};

/** An address can carry a list's key, but never its takeaways. */
function listOf(params: FilteredList | undefined): FilteredList {
  const isKnown = FILTER_OBJ_KEYS.some((key) => key === params?.selectedFilterKey);
  return params && isKnown ? params : MAIN_LIST;
}

function ResetButton({ list }: { readonly list: FilteredList }) {
  const texts = useTexts();
  const { resetFilters } = filterSteps(useAppStore(), list);
  if (!useAppSelector((state) => selectHasChoices(state, list))) return null;
  return (
    <SectionButton
      screenName={SCREEN_NAME.SORT_FILTER_SCREEN}
      id={VIEW_ID.SHOW_MORE_TEXT}
      onPress={resetFilters}
    >
      {texts.RESET_ALL}
    </SectionButton>
  );
}

/** Sort, filters and cuisines. Nothing waits for an "apply": a sort takes effect when it closes. */
export default function FilterScreen({ navigation, route }: ScreenProps<'filter_Screen'>) {
  const texts = useTexts();
  const styles = useStyles();
  const isWide = useIsWide();
  const list = listOf(route.params);
  const title = texts.SORT_AND_FILTER;
  useListBehind(navigation);
  useLayoutEffect(() => {
    const headerRight = () => (
      <View style={styles.headerRight}>
        <ResetButton list={list} />
      </View>
    );
    navigation.setOptions({ headerShown: !isWide, title, headerRight });
  }, [navigation, isWide, title, list, styles]);

  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL} aria-label={isWide ? title : undefined}>
      <View style={styles.page}>
        {/* The site's wide header has no room for a title or a button. */}
        {isWide && (
          <CardTitleBar
            title={title}
            showBack
            headerButton={<ResetButton list={list} />}
            hasLine
            lineColor="borderColor"
            p="md"
            roomForClose={false}
            goBack={() => handleSafeGoBack(navigation)}
          />
        )}
        <FilterTakeawayTabBar {...list} route={route} />
      </View>
    </ModalWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  headerRight: { marginRight: 16 },
  page: { flex: 1, backgroundColor: colors.white },
}));
