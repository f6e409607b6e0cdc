import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { RouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import { download } from '#/K3VBaseModule/Store/download';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { WindowHighPage } from '#/Web/Page/WindowHighPage';

interface AccountWrapperProps {
  /** The page's route: its entry of the account menu is marked. */
  readonly screenName: RouteName;
  /** The page stands alone on wide screens too. */
  readonly RemoveLeftView?: boolean;
  readonly children: ReactNode;
}

const Nothing = (_bar: {
  readonly screenName: string;
  readonly handleBasketNavigation?: boolean;
}) => null;

// The bar's code is larger than the page, which does without it on phones, and where it stays away.
const ViewCartButton = lazy(async () => {
  const load = () => import('#/AppModules/BasketModule/Components/ViewCart/ViewCartButton');
  const file = await download(load).catch(() => ({ ViewCartButton: Nothing }));
  return { default: file.ViewCartButton };
});

type Menu = ComponentType<{ readonly selectedScreen: string }>;

// A page opens without waiting for it.
const Account = lazy(async (): Promise<{ default: Menu }> => {
  const load = () => import('../Account/AccountScreen');
  return download<{ default: Menu }>(load).catch(() => ({ default: () => null }));
});

/** The frame of the account's pages: on wide screens the account menu stands beside them. */
export function AccountWrapper({ screenName, RemoveLeftView, children }: AccountWrapperProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  if (!isWide || RemoveLeftView) return children;
  return (
    <WindowHighPage>
      <View style={styles.row}>
        <View style={styles.menu}>
          <Suspense fallback={null}>
            <Account selectedScreen={screenName} />
          </Suspense>
        </View>
        <View style={styles.page}>
          <SafeAreaView style={styles.fill}>
            {children}
            <Suspense fallback={null}>
              <ViewCartButton screenName={screenName} handleBasketNavigation />
            </Suspense>
          </SafeAreaView>
        </View>
      </View>
    </WindowHighPage>
  );
}

const useStyles = makeStyles((colors) => ({
  fill: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  menu: {
    flex: 3,
    marginVertical: 30,
    marginLeft: 30,
    borderRadius: 10,
    overflow: 'hidden',
    // The menu's own colour: its place is seen before it has come.
    backgroundColor: colors.grey,
  },
  page: {
    flex: 7,
    marginVertical: 30,
    marginHorizontal: 20,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
}));
