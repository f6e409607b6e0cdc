import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VProgressBar } from '#/K3VBaseModule/UI/CustomUI/K3VProgressBar/K3VProgressBar';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

/** Says that the takeaway has yet to answer. */
export function IndeterminateProgress() {
  const { primaryColor, greyDark } = useColors();
  const { APP_ORDER_STATUS } = useTexts();
  return (
    <K3VProgressBar
      aria-label={APP_ORDER_STATUS}
      color={primaryColor}
      style={{ height: 8, borderRadius: 10, backgroundColor: greyDark }}
    />
  );
}
