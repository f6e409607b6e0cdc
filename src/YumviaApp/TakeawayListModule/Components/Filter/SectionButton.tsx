import { Button, type ButtonProps } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

const LABEL = { fontSize: typography('REGULAR', 13).fontSize };

/** The quiet button beside a title: "Reset all", "More". */
export const SectionButton = (props: ButtonProps) => (
  <Button variant="flat" color="info" size="sm" buttonTextStyle={LABEL} {...props} />
);
