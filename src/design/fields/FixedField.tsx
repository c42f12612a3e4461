import { lightTheme } from '@/design/theme/lightTheme';
import { NovariInputV2Controlled } from './NovariInputV2Controlled';

/** What a form shows but doesn't change: quieter than its other fields, and still easy to read. */
export function FixedField(field: { name: string; label: string; placeholder?: string }) {
  return <NovariInputV2Controlled {...field} disabled style={{ color: lightTheme.colors.neutrals[500] }} />;
}
