/*
 * Fills a modal layout with sample text, two input fields and a footer button, as a screen that a
 * navigator can open.
 */
import { View } from 'react-native';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { ModalLayout } from '#/K3VBaseModule/UI/CustomUI/ModalLayout/ModalLayout';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';

/**
 * `navigation` goes to the layout and also serves the footer button, which simply returns to the
 * previous screen. The fields are given no value or change handler here.
 */
export const ModalLayoutExample = ({ navigation }: ScreenProps) => (
  <ModalLayout
    title="Where shall we deliver?"
    navigation={navigation}
    footer={<Button onPress={() => navigation.goBack()}>Save address</Button>}
  >
    <Typography spacing="lg" color="textGrey">
      We show the takeaways that come to your door.
    </Typography>
    <View style={{ gap: 12 }}>
      <K3VMUITextInput label="Postcode" isOutlined />
      <K3VMUITextInput label="House number" isOutlined />
    </View>
  </ModalLayout>
);
