/*
 * Draws one figure in one of three ways, picked by its variant through `variantToComponentMap`.
 * Amounts and counts share `ShortNumber`, which shortens the figure and lays it on a gradient; a
 * percentage goes as it stands into a plain view. The map's entries take the same props, so a
 * caller can switch the variant and leave the rest alone.
 */
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Utils } from '@/core/utils/Utils';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';

export type MetricVariant = 'currency' | 'percentage' | 'number';

export type MetricBoxProps = {
  /** Stands before an amount of money. */
  metricPrefix?: string;
  metricAsString: string | number;
  /** A small line below; percentages have none. */
  metricSubTitle?: string;
  style?: StyleProp<ViewStyle>;
};

function Value({ text }: { text: string }) {
  return (
    <NovariText type="body" size="lg" weight="bold" numberOfLines={1} adjustsFontSizeToFit>
      {text}
    </NovariText>
  );
}

/**
 * `!!` turns an empty subtitle into false, as React Native takes no bare string outside a text.
 */
function ShortNumber({ metricPrefix = '', metricAsString, metricSubTitle, style }: MetricBoxProps) {
  return (
    <CloudGradient style={style}>
      <Value text={`${metricPrefix}${Utils.formatNumberToShort(metricAsString)}`} />
      {!!metricSubTitle && (
        <NovariText type="body" size="sm" weight="regular">
          {metricSubTitle}
        </NovariText>
      )}
    </CloudGradient>
  );
}

/**
 * Takes the prefix out before it passes the rest on, so a "$" given with a count isn't shown.
 */
function NumberComponent({ metricPrefix: _, ...props }: MetricBoxProps) {
  return <ShortNumber {...props} />;
}

function PercentageComponent({ metricAsString, style }: MetricBoxProps) {
  return (
    <View style={style}>
      <Value text={`${metricAsString}%`} />
    </View>
  );
}

/** How a figure is shown: amounts and counts in their short form. */
export const variantToComponentMap: Record<MetricVariant, ComponentType<MetricBoxProps>> = {
  currency: ShortNumber,
  percentage: PercentageComponent,
  number: NumberComponent,
};
