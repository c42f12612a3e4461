import { rememberVariants } from '@/design/theme/rememberVariants';
import type { NovariTextVariant } from './NovariText.types';
import { NovariTextStyles } from './NovariTextStyles';

const stylesOf = rememberVariants(NovariTextStyles);

/** Without a family, letters would be the system's. */
const defaultWeights = { body: 'regular', display: 'regular', label: 'medium' } as const;

/** The variant sheet's style for one look; a type that the sheet doesn't have gives none. */
export function textStyle({ type, size, weight = defaultWeights[type], underline }: NovariTextVariant) {
  return stylesOf({ size, weight, underline } as object)[type];
}
