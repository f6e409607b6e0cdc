import { REPLACE_TEXT } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { APIErrorMessages } from '#/K3VBaseModule/Messages/APIErrorMessages';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { CodedMessage, PriceRow } from '../BasketModels';

/** Fills a template of the server's, and words its two labels in the app's language. */
export function formatReceiptDetails(template: string, values: CodedMessage): string {
  return Object.entries({
    '<message_value>': values.message_value,
    '<errorValue>': values.errorValue,
    '<placeholder>': values.placeholder,
    [REPLACE_TEXT.DISCOUNT]: LOCALIZATION_STRINGS.DISCOUNT,
    [REPLACE_TEXT.SALES_TAX]: LOCALIZATION_STRINGS.SALES_TAX,
  }).reduce((text, [mark, value]) => text.replace(mark, () => String(value ?? mark)), template);
}

/** The server labels its rows in English. */
export function translateLabels<Row extends PriceRow>(
  row: Row,
  languageCode: Text,
  label: string,
): Row {
  if (!isValidString(languageCode) || languageCode.includes('en')) return row;
  return { ...row, label: isValidString(row.message) ? formatReceiptDetails(label, row) : label };
}

/** The codes that the app has a wording for, in its language. */
export const translateWarnErrors = (messages: readonly CodedMessage[]): readonly string[] =>
  messages.flatMap((message) => {
    const known = APIErrorMessages().find(
      ({ errorCode }) => errorCode === Number(message.errorCode),
    );
    return known ? formatReceiptDetails(known.wording, message) : [];
  });
