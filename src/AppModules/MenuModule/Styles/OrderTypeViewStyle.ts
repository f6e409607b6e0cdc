import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;

export const useOrderTypeViewStyle = makeStyles((colors) => ({
  orderTypeView: {
    minWidth: 85,
    height: 35,
    paddingRight: 4,
    borderRadius: 6,
    justifyContent: 'center',
  },
  viewStyle: row,
  contentStyle: row,
  deliveryButtonText: { ...typography('SEMI_BOLD', 13), paddingLeft: 10 },
  textColorBlack: { color: colors.black, paddingRight: 10 },
}));
