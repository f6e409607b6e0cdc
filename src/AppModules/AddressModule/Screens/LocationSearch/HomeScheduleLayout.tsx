import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { ModalLayout } from '#/K3VBaseModule/UI/CustomUI/ModalLayout/ModalLayout';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';

interface HomeScheduleLayoutProps {
  readonly showClose: boolean;
  readonly onClose: () => void;
  readonly header: ReactNode;
  readonly children: ReactNode;
}

/** The search of a shop that asks when an order is wanted before it asks where. */
export function HomeScheduleLayout({
  showClose,
  onClose,
  header,
  children,
}: HomeScheduleLayoutProps) {
  const texts = useTexts();
  const { height } = useWindowDimensions();
  // TODO(preorder): wait for PreorderHeader and CalendarModal. They stand above these cards, under
  // WHEN_DO_YOU_WANT_YOUR_GIFT, until the user types: four days from today and up to 90 in the calendar,
  // by the calendar date in selectTimeZone. A date sends setUserSelelctedPreorderSlot(date + " 23:50",
  // null), and only from then on do the cards below show.
  return (
    <ModalLayout
      webType={MODAL_TYPES.OTHERS}
      showScrollView={false}
      showClose={showClose}
      onRequestClose={onClose}
    >
      <View style={[styles.area, { flexBasis: height * 0.7 }, !showClose && styles.withoutClose]}>
        <Card color="grey" disableBottomRadius>
          <Heading level={1} size="h5">
            {texts.WHERE_DO_YOU_WANT_YOUR_GIFT}
          </Heading>
          {header}
        </Card>
        <Card color="grey" disableTopRadius style={styles.results}>
          {children}
        </Card>
      </View>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1, padding: 16, paddingTop: 0 },
  withoutClose: { paddingTop: 16 },
  results: { flex: 1 },
});
