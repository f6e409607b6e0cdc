/*
 * Lays out a search in two parts inside a modal: when the gift is wanted, and below it where. The
 * second part, with the header and results passed in, appears once a slot is in the store, so
 * choosing a day in HomeDates opens it without a callback. While the user types, the first part
 * makes way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { selectLastChosenSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { ModalLayout } from '#/K3VBaseModule/UI/CustomUI/ModalLayout/ModalLayout';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { HomeDates } from './HomeDates';

/**
 * The caller owns the typing state and the contents; this component decides only what is visible.
 */
interface HomeScheduleLayoutProps {
  readonly showClose: boolean;
  readonly onClose: () => void;
  /** The dates make room for what is found. */
  readonly isTyping: boolean;
  /**
   * Shown under the question of where, above the children, and like them only after a day has been
   * chosen.
   */
  readonly header: ReactNode;
  readonly children: ReactNode;
}

/** The search of a shop that asks when an order is wanted before it asks where. */
export function HomeScheduleLayout({
  showClose,
  onClose,
  isTyping,
  header,
  children,
}: HomeScheduleLayoutProps) {
  const texts = useTexts();
  // The area starts from 70% of the window, 560 of 800, and may grow or shrink from there with the
  // modal.
  const { height } = useWindowDimensions();
  // Compares with null alone, so the selector has to give null, not undefined, when nothing has
  // been chosen.
  const hasDate = useAppSelector(selectLastChosenSlot) !== null;
  // Typing unmounts HomeDates, which loses nothing but an open calendar, as the chosen day is in
  // the store. The second heading then becomes level 1, so that the page still has a main heading.
  return (
    <ModalLayout
      webType={MODAL_TYPES.OTHERS}
      showScrollView={false}
      showClose={showClose}
      onRequestClose={onClose}
    >
      <View style={[styles.area, { flexBasis: height * 0.7 }, !showClose && styles.withoutClose]}>
        {!isTyping && (
          <View>
            <Card color="grey" disableBottomRadius>
              <Heading level={1} size="h5">
                {texts.WHEN_DO_YOU_WANT_YOUR_GIFT}
              </Heading>
            </Card>
            <Card color="grey" disableTopRadius p="none">
              <HomeDates />
            </Card>
          </View>
        )}
        {hasDate && (
          <View style={styles.where}>
            <Card color="grey" disableBottomRadius>
              <Heading level={isTyping ? 1 : 2} size="h5">
                {texts.WHERE_DO_YOU_WANT_YOUR_GIFT}
              </Heading>
              {header}
            </Card>
            <Card color="grey" disableTopRadius style={styles.results}>
              {children}
            </Card>
          </View>
        )}
      </View>
    </ModalLayout>
  );
}

/**
 * The close button's row brings its own space, hence no padding at the top; without the button,
 * withoutClose puts 16 back. It has to come after area in the style list, since later styles win.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1, gap: 16, padding: 16, paddingTop: 0 },
  withoutClose: { paddingTop: 16 },
  where: { flex: 1 },
  results: { flex: 1 },
});
