/*
 * Gives fixed combinations of size, weight and colour for NovariText a name, so that pages needn't
 * repeat them. The components hold no state and differ only in these values.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = { children?: ReactNode; style?: StyleProp<TextStyle> };

const { black, brand, neutrals } = lightTheme.colors;

/** The texts of a school's pages: headlines, notes and links inside them. One may stand in another. */
export function ElementHeadlineText(props: Props) {
  // The props are spread last so that they win over the fixed values, though Props lets through
  // only children and style. This is the one text here without a colour of its own.
  return <NovariText type="body" size="md" weight="medium" {...props} />;
}

export function ElementSmallBodyGrey(props: Props) {
  return <NovariText type="body" size="sm" weight="regular" color={neutrals[600]} {...props} />;
}

export function ElementSmallBodyBlack(props: Props) {
  return <NovariText type="body" size="sm" weight="regular" color={black} {...props} />;
}

export function ElementRegularBodyGrey(props: Props) {
  return <NovariText type="body" size="md" weight="regular" color={neutrals[600]} {...props} />;
}

export function ElementSmallBodyBoldPurple(props: Props) {
  return <NovariText type="body" size="sm" weight="bold" color={brand.boldPurple} {...props} />;
}
