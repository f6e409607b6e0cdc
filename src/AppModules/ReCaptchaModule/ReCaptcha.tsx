import { StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectGlobalRecaptchaEnable } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { ReCaptchaWidget } from '#/platform/services/reCaptcha';
import { reCaptchaFailureToken, reCaptchaSuccessToken } from './ReCaptchaActions';
import { selectReCaptchaAddress, selectReCaptchaKey } from './ReCaptchaSelectors';
import { getReCaptchaInterval } from './Utils/getReCaptchaInterval';

/** While a call waits for the check, an unseen layer keeps further presses away from the app. */
export function ReCaptcha() {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const isSwitchedOn = useAppSelector(selectGlobalRecaptchaEnable);
  const isOpen = useAppSelector((state) => state.reCaptchaState.isReCaptchaOpen);
  const startedAt = useAppSelector((state) => state.reCaptchaState.reCaptchaInitiatedDateTime);
  const siteKey = useAppSelector(selectReCaptchaKey);
  const baseAddress = useAppSelector(selectReCaptchaAddress);

  const leave = () => dispatch(reCaptchaFailureToken());
  const fail = (reason: string) => dispatch(reCaptchaFailureToken(reason));
  /** A press that comes early was meant for the page beneath. */
  const takePressBeside = () => getReCaptchaInterval(startedAt) && leave();

  return (
    <K3VModalWrapper
      isVisible={isOpen && isSwitchedOn === true}
      style={styles.layer}
      animationIn="fadeIn"
      animationInTiming={10}
      animationOutTiming={10}
      backdropColor="transparent"
      onBackdropPress={takePressBeside}
      onRequestClose={takePressBeside}
      aria-label={texts.LOADING}
    >
      <ReCaptchaWidget
        // The next call may come before this layer is gone, and needs a check of its own.
        key={startedAt}
        siteKey={siteKey}
        baseAddress={baseAddress}
        title={texts.LOADING}
        header={<View style={styles.headerViewStyle} />}
        onVerify={(token) =>
          token
            ? dispatch(reCaptchaSuccessToken(token))
            : fail(texts.SOMETHING_WENT_WRONG_TRY_AGAIN)
        }
        onExpire={() => fail(texts.SOMETHING_WENT_WRONG_TRY_AGAIN)}
        // Mostly it can't reach its own service.
        onError={() => fail(texts.GENERIC_ERROR_MSG)}
        onClose={leave}
        onPressBeside={takePressBeside}
      />
    </K3VModalWrapper>
  );
}

const styles = StyleSheet.create({
  layer: { margin: 0, justifyContent: 'flex-start' },
  headerViewStyle: { marginTop: 120 },
});
