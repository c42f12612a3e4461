import { lightTheme } from '@/design/theme/lightTheme';

const { brand, shadow } = lightTheme.colors;

/*
 * Plain records to spread first into a style, which may then set its own colour or opacity.
 * An inset shadow has no properties of its own on a phone, so those two are written as one text: the styling kit
 * misreads the list form of `boxShadow` in a browser.
 */

/** The soft drop shadow under white cards, bubbles and round buttons. */
export const shadowStyle = {
  shadowColor: shadow.md,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.14,
  shadowRadius: 10,
  elevation: 4,
} as const;

/** A light that glows around a button on a dark page. */
export const lighteningShadowStyle = {
  shadowColor: brand.white,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.6,
  shadowRadius: 16,
  elevation: 8,
} as const;

/** Takes the glare off white cards and pictures on a dark background. */
export const darkBackgroundInsetStyle = { boxShadow: 'inset 0px -2px 6px rgba(5, 12, 159, 0.2)' } as const;

/** Sinks a progress track into what lies behind it. */
export const insetStyle = { boxShadow: 'inset 0px 1px 3px rgba(0, 0, 0, 0.25)' } as const;
