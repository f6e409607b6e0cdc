import type { AccountVerified } from '#/AppModules/AuthModule/AuthModels';
import { OTP_TYPE } from '#/AppModules/AuthModule/OtpConstants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { boolValue, isSameString } from '#/K3VBaseModule/Utils/Guards';

type Verification = AccountVerified | Missing;

/** Whether the phone number must still be proved by a one-time code. */
export const isVerifyOtp = (record: Verification): boolean => boolValue(record?.verify);

/** Whether another customer has the number. */
export const isExistingUser = (record: Verification): boolean => boolValue(record?.existing);

/** How the code travels. */
export const getOTPType = (record: Verification): string => record?.type ?? OTP_TYPE.SMS;

/** Whether an order has to ask first: only a good answer is relied on. */
export const isAccountVerifiedApiNeedToBeCalled = (record: Verification): boolean =>
  !isSameString(record?.outcome, 'success');
