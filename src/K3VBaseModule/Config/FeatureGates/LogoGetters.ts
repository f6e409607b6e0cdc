/*
 * Chooses logo images: one by a gate, the other by the app's flavour.
 */
import type { ImageRequireSource } from 'react-native';
import productLogo from '#/CustomerApp/Images/yv_logo.png';
import blackLogo from '#/CustomerApp/Images/yv_logo_black.png';
import franchiseLogo from '#/FranchiseApp/Images/app_logo.png';
import marketplaceLogo from '#/YumviaApp/Images/yumvia_logo.png';
import type { FeatureGate } from '../../AppState/AppModels';
import { Constants } from '../../Constants/Constants';
import { isFranchiseApp } from '../../Utils/Flavour';

/** The product's logo, as the country wants it. */
export const getYumviaLogoStatus = (gate: FeatureGate | null | undefined): ImageRequireSource =>
  gate?.status === Constants.ENABLED && gate.options?.enable_black ? blackLogo : productLogo;

/**
 * The customer app has no branch of its own and gets the marketplace logo, as only the franchise
 * app is told apart.
 */
export const getDefaultAppSignatureLogo = (): ImageRequireSource =>
  isFranchiseApp() ? franchiseLogo : marketplaceLogo;
