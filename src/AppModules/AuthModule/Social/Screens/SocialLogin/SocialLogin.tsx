import { useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { Box } from '#/K3VBaseModule/UI/CustomUI/Box/Box';
import { ModalLayout } from '#/K3VBaseModule/UI/CustomUI/ModalLayout/ModalLayout';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isTabletPortrait } from '#/K3VBaseModule/Utils/ScreenModes';
import { LOGIN_TYPE, SCREEN_NAME } from '../../../AuthConstants';
import { SocialButton } from '../../Components/SocialButton';
import { providerLogos } from '../../providerLogos';
import { useProviders } from '../../providers';
import { GuestSection } from './GuestSection';
import { SignInRow } from './SignInRow';
import { useOneTap } from './useOneTap';
import { useProviderPress } from './useProviderPress';

/** Where a signed-out user comes whenever the app needs an account; wide sites have it as account page. */
export default function SocialLogin({
  navigation,
  route,
}: ScreenProps<'social_login_modal' | 'account'>) {
  const texts = useTexts();
  const colors = useSchemeColors();
  const theme = useTheme();
  const isTallTablet = isTabletPortrait(useScreenModes());
  const scrollView = useRef<ScrollViewInstance>(null);
  const providers = useProviders();
  const { press, isDisabled, isLoading } = useProviderPress();
  const closeOneTap = useOneTap();
  useEffect(() => logScreen(SCREEN_NAME.SOCIAL_LOGIN_SCREEN), []);

  const logos = providerLogos(colors.textMain ?? '');
  const params = route?.params ?? {};
  const hidesGuest = 'hideGuest' in params && params.hideGuest === true;
  const hasApple = providers.some(({ kind }) => kind === LOGIN_TYPE.APPLE);

  return (
    <ModalLayout
      title={texts.SIGN_IN_TO_CONTINUE}
      align="center"
      navigation={navigation}
      scrollViewRef={scrollView}
    >
      {providers.map(({ kind, id, label }) => (
        <Box key={id} mb="md">
          <SocialButton
            icon={logos[kind]}
            iconSize={kind === LOGIN_TYPE.APPLE ? 30 : 20}
            onPress={() => press(kind)}
            screenName={SCREEN_NAME.SOCIAL_LOGIN_SCREEN}
            id={id}
            disabled={isDisabled}
            loading={isLoading(kind)}
          >
            {texts[label]}
          </SocialButton>
        </Box>
      ))}
      <Box
        p="md"
        mb="md"
        style={{ backgroundColor: colors.grey, borderRadius: theme.borderRadius.sm }}
      >
        <Typography
          variant="caption"
          color="textGrey"
          align="center"
          style={{ lineHeight: isTallTablet ? 20 : 14 }}
        >
          {texts.formatString(texts.SOCIAL_INFO, hasApple ? `/${texts.APPLE}` : '')}
        </Typography>
      </Box>
      <SignInRow />
      {!hidesGuest && <GuestSection scrollViewRef={scrollView} onOpen={closeOneTap} />}
    </ModalLayout>
  );
}
