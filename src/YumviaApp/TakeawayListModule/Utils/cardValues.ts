import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { getDefaultTALogoSmall } from '#/K3VBaseModule/Images/DefaultImages';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { kFormatter } from '#/K3VBaseModule/Utils/Formatting';
import { isValidNumber, isValidString } from '#/K3VBaseModule/Utils/Guards';

const SHORT_NAME = 10;

export const getModifiedName = (name: Text): string => (name ?? '').slice(0, SHORT_NAME);

export const getModifiedRating = (rating: unknown): string =>
  (isValidNumber(rating) ? Number(rating) : 0).toFixed(1);

/** "1.2k+" */
export const getModifiedReviews = (count: number | Missing): string => String(kFormatter(count));

export const getModifiedImageURL = (url: Text): string => url ?? '';

/** The logo of the order's takeaway: an address, or the picture that stands for it. */
export const getTakeawayImage = (order: OrderRecord | Missing, appName?: string) =>
  order?.store?.website_logo_url ||
  order?.store?.portal_setting?.logo_url ||
  getDefaultTALogoSmall(appName);

export const extractValueString = (record: { readonly value?: Text } | Missing): string =>
  isValidString(record?.value) ? record.value : '';
