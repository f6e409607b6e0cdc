import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** What the actions of a row share. */
export const useHistoryStyles = makeStyles((colors) => ({
  // It stands on green, too.
  link: { ...typography('MEDIUM', 13), color: legibleOn(colors.greenLight, colors.blue) },
}));
