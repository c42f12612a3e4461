/*
 * Fills `GradientView` with a fixed pair of colours unless the caller brings others.
 */
import { lightTheme } from '@/design/theme/lightTheme';
import { GradientView } from './GradientView';
import type { GradientViewProps } from './GradientView.types';

const { lightBlue, cloud } = lightTheme.colors.brand;
const CLOUD = [lightBlue, cloud];
/**
 * The first colour stays pure for 15% of the way. There are two places, so replacement `colors`
 * need two entries as well.
 */
const LOCATIONS = [0.15, 1];

type Props = Omit<GradientViewProps, 'colors' | 'locations' | 'start' | 'end'> & { colors?: readonly string[] };

/** The app's quiet background, from light blue to a warm white. */
export function CloudGradient({ colors = CLOUD, ...viewProps }: Props) {
  return <GradientView {...viewProps} colors={colors} locations={LOCATIONS} />;
}
