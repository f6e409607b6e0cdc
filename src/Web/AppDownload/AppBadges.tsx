import { View } from 'react-native';
import { IMAGES } from '#/AppModules/MenuModule/MenuConstants';
import { VIEW_ID } from '#/AppModules/OrderManagementModule/OrderManagementViewIds';
import {
  getStoreURL,
  handleDownloadAppClick,
} from '#/AppModules/OrderManagementModule/Utils/storeLinks';
import { OS_PLATFORM } from '#/K3VBaseModule/Constants/Constants';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { NavLink } from '#/K3VBaseModule/UI/CustomUI/NavLink/NavLink';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWebAddress } from '#/K3VBaseModule/Utils/isWebAddress';
import { Picture } from '#/platform/ui/picture';

const BADGES = [
  {
    platform: OS_PLATFORM.iOS,
    id: VIEW_ID.DOWNLOAD_ON_APPSTORE_BUTTON,
    label: 'App Store',
    picture: IMAGES.APP_STORE,
    ofTakeaway: 'ios_link',
    ofSite: 'iosStoreUrl',
  },
  {
    platform: OS_PLATFORM.ANDROID,
    id: VIEW_ID.DOWNLOAD_ON_PLAYSTORE_BUTTON,
    label: 'Google Play',
    picture: IMAGES.PLAY_STORE,
    ofTakeaway: 'android_link',
    ofSite: 'androidStoreUrl',
  },
] as const;

/** The shops that have this site's app. */
export function useAppBadges() {
  const takeaway = useAppSelector(selectStoreConfigResponse);
  const links = getStoreURL(takeaway, useAppSelector(selectInitialConfigWeb)?.appUrl);
  return BADGES.map((badge) => ({
    ...badge,
    address: links?.[isCustomerApp() ? badge.ofTakeaway : badge.ofSite],
    open: () => void handleDownloadAppClick(badge.platform, links),
  })).filter(({ address }) => isWebAddress(address));
}

interface AppBadgesProps {
  readonly screenName: string;
  /** Leads to the shop by way of another page. */
  readonly detour?: { readonly address: string; readonly open: () => void };
}

export function AppBadges({ screenName, detour }: AppBadgesProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {useAppBadges().map(({ id, label, picture, address = '', open }) => (
        <View key={id} nativeID={id}>
          <NavLink
            to={detour?.address ?? address}
            action={detour?.open ?? open}
            aria-label={label}
            screenName={screenName}
            id={id}
            style={styles.link}
          >
            <Picture source={{ uri: picture }} style={styles.badge} resizeMode="contain" alt="" />
          </NavLink>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  link: { width: 140, minHeight: 44, justifyContent: 'center' },
  badge: { width: 130, aspectRatio: 10 / 3, borderRadius: 5 },
}));
