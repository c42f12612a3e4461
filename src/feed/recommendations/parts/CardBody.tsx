import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { grow } from '../../plainStyles';
import { InTurn } from '../../prompts/InTurn';

type Props = {
  fullScreen: boolean;
  /** Lies on the feed's own page, with nothing behind its pictures. */
  isBare?: boolean;
  hasFacts: boolean;
  pictures: ReactNode;
  /** The strip of facts below the pictures. */
  children?: ReactNode;
};

/** Fills the room between title and buttons. */
export function CardBody({ fullScreen, isBare = false, hasFacts, pictures, children }: Props) {
  return (
    <View
      style={[grow, !isBare && styles.white, !fullScreen && styles.rounded, !fullScreen && !isBare && styles.raised]}
    >
      <View style={[styles.pictures, !fullScreen && styles.roundedTop, !fullScreen && !hasFacts && styles.rounded]}>
        <InTurn>{pictures}</InTurn>
      </View>
      {children && (
        <View style={[styles.facts, !isBare && styles.inset]}>
          <InTurn>{children}</InTurn>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }, { breakpoint }) => ({
  white: { backgroundColor: colors.brand.white },
  raised: shadowStyle,
  pictures: { flex: 1, overflow: 'hidden' },
  roundedTop: { borderTopLeftRadius: radius.mdlg, borderTopRightRadius: radius.mdlg },
  rounded: { borderRadius: radius.mdlg },
  facts: { paddingVertical: breakpoint === 'iPhoneSE' ? spacing.xxs : spacing.xs },
  inset: { paddingHorizontal: spacing.xs },
}));
