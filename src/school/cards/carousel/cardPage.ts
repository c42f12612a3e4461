import { lightTheme } from '@/design/theme/lightTheme';

/** As large as the screen, with a card in its middle. Plain, as for every animated view. */
export const cardPage = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  bottom: 0,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: lightTheme.spacing.md,
} as const;
