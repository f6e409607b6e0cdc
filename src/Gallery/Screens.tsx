/*
 * Shows whole-screen building blocks inside windows of fixed height: an empty screen, a failure
 * message with a retry button, and a long list framed by `useListFrame`. The one piece of state
 * counts the retries.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { Screen, useListFrame } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { Section } from './Section';

/**
 * Built once at load, so a retry, which renders the page again, hands the list the same array.
 * `at` starts at 0, hence the + 1: the rows run from 'Order 1' to 'Order 1000'.
 */
const ORDERS = Array.from({ length: 1000 }, (_, at) => `Order ${at + 1}`);

export function Screens() {
  // Spread first on the list below, so the props written after it win if both set the same one.
  const frame = useListFrame({ heading: 'Orders', columnWidth: 480 });
  // Starts at 1 because the message speaks of an attempt already made; one press makes it 'Attempt
  // 2'.
  const [tries, setTries] = useState(1);
  return (
    <>
      <Section title="Screen, EmptyView">
        <View style={styles.window}>
          <Screen heading="Favourites" columnWidth={480}>
            <EmptyView
              icon={FONT_ICON.HEART_STROKE}
              title="No favourites yet"
              message="Press the heart of a takeaway to find it here."
              button={{ title: 'Find a takeaway', onPress: () => undefined }}
            />
          </Screen>
        </View>
      </Section>
      <Section title="FailedView">
        <FailedView
          message={`Attempt ${tries} got no answer.`}
          onRetry={() => setTries(tries + 1)}
        />
      </Section>
      <Section title="useListFrame, typography">
        <View style={styles.window}>
          <K3VUniversalView
            {...frame}
            type={ELEMENT_TYPE.ANIMATED_FLATLIST}
            tabIndex={0}
            data={ORDERS}
            renderItem={({ item }) => <K3VText style={styles.row}>{item}</K3VText>}
          />
        </View>
      </Section>
    </>
  );
}

/**
 * The component may refer to this constant above its declaration because it reads it only when
 * rendering, after the module has loaded. The fixed window height gives the long list a bounded
 * area to scroll in.
 */
const styles = StyleSheet.create({
  window: { height: 460 },
  row: typography('MEDIUM', 16, 44),
});
