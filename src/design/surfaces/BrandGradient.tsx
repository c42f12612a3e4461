import { lightTheme } from '@/design/theme/lightTheme';
import { GradientView } from './GradientView';
import type { GradientViewProps } from './GradientView.types';

const { lightPurple, boldPurple } = lightTheme.colors.brand;
const BRAND = [lightPurple, boldPurple];
const LOCATIONS = [0.15, 1];

/** The purple of the brand, for what should catch the eye. */
export function BrandGradient(viewProps: Omit<GradientViewProps, 'colors' | 'locations' | 'start' | 'end'>) {
  return <GradientView {...viewProps} colors={BRAND} locations={LOCATIONS} />;
}
