import { lightTheme } from '@/design/theme/lightTheme';

/** A field's own grey is lost on these pages' gradient. */
export const fieldBox = { backgroundColor: lightTheme.colors.brand.white };
