import { NovariInputV2Controlled } from './NovariInputV2Controlled';

/** What a form shows but doesn't change. */
export const FixedField = (field: { name: string; label: string; placeholder?: string }) => (
  <NovariInputV2Controlled {...field} disabled />
);
