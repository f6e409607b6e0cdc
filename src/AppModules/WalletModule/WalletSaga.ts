import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { WALLET_TYPE as TYPE } from './WalletActions';

const walletWorkers = late(() => import('./Workers/makeGetWalletBalanceCall'));

export function* WalletSaga() {
  yield* latest(TYPE.GET_WALLET_BALANCE, walletWorkers('makeGetWalletBalanceCall'), 'background');
  yield* latest(
    BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY,
    walletWorkers('refreshAfterOrder'),
    'background',
  );
}
