import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { BACKPACK_HANDLE_HEIGHT } from '@/backpack/backpackConstants';

/** The lists of the schools tab run on below Tiko's header and the backpack. */
export const listStyles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  belowHeader: {
    gap: spacing.sm,
    paddingTop: CONTEXTUAL_TIKO_HEADER_HEIGHT,
    paddingHorizontal: spacing.sm,
    paddingBottom: BACKPACK_HANDLE_HEIGHT,
  },
}));
