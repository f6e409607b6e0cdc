// biome-ignore-all lint/style/noRestrictedImports: this is the door that gives them their types
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();

/** For what a press or an effect reads once; what is drawn comes from `useAppSelector`. */
export const useAppStore = useStore.withTypes<AppStore>();
