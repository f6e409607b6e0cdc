/*
 * Tells whether a consent answer is YES, and picks a policy or its id out of a lookup response.
 */
import { BOOL_CONSTANT } from '#/AppModules/AddressModule/AddressConstants';
import type { Policy, PolicyLookup } from '#/K3VBaseModule/AppState/AppModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeIntValue } from './Guards';

export const isSmsPromotionChecked = (value: unknown): boolean => value === BOOL_CONSTANT.YES;

export const isEmailPromotionChecked = (value: unknown): boolean => value === BOOL_CONSTANT.YES;

/**
 * A policy_type_id that comes as text still matches its number. The first match counts; without
 * data the result is undefined.
 */
export const getPolicy = (response: PolicyLookup | Missing, typeId: number): Policy | undefined =>
  response?.data?.find(({ policy_type_id }) => safeIntValue(policy_type_id) === typeId);

export const getPolicyId = (response: PolicyLookup | Missing, typeId: number): unknown =>
  getPolicy(response, typeId)?.id;
