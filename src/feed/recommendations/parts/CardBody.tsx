import { createContext, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { useBox } from '@/platform/useBox';
import { grow } from '../../plainStyles';
import { InTurn } from '../../prompts/InTurn';

/** Takes how high the pictures have to be for the name on them. */
export const NameRoomContext = createContext<(height: number) => void>(() => {});

type Props = {
  fullScreen: boolean;
  /** Lies on the feed's own page, with nothing behind its pictures. */
  isBare?: boolean;
  hasFacts: boolean;
  pictures: ReactNode;
  /** The strip of facts below the pictures. */
  children?: ReactNode;
};

/** Fills the room between title and buttons. Where letters are large or the window is low, the name needs it all. */
export function CardBody({ fullScreen, isBare = false, hasFacts, pictures, children }: Props) {
  const [height, setHeight] = useState(0);
  const [nameRoom, setNameRoom] = useState(0);
  const [factsHeight, setFactsHeight] = useState(0);
  const body = useBox((box) => setHeight(box.height));
  // without a height, as when another page covers this one, nothing is known
  const isCrowded = height > 0 && nameRoom + factsHeight > height;
  return (
    <View
      {...body}
      style={[grow, !isBare && styles.white, !fullScreen && styles.rounded, !fullScreen && !isBare && styles.raised]}
    >
      <View
        style={[
          styles.pictures,
          !fullScreen && styles.roundedTop,
          !fullScreen && (!hasFacts || isCrowded) && styles.rounded,
        ]}
      >
        <NameRoomContext value={setNameRoom}>
          <InTurn>{pictures}</InTurn>
        </NameRoomContext>
      </View>
      {children && (
        <Facts isInset={!isBare} isUnseen={isCrowded} onHeight={setFactsHeight}>
          {children}
        </Facts>
      )}
    </View>
  );
}

type FactsProps = { isInset: boolean; isUnseen: boolean; onHeight: (height: number) => void; children: ReactNode };

/** Stays while it can't be seen: its height tells when there is room again. */
function Facts({ isInset, isUnseen, onHeight, children }: FactsProps) {
  const box = useBox(({ height }) => onHeight(height));
  return (
    <View {...box} aria-hidden={isUnseen} style={[styles.facts, isInset && styles.inset, isUnseen && styles.unseen]}>
      <InTurn>{children}</InTurn>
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
  unseen: {
    position: 'absolute',
    left: 0,
    right: 0,
    opacity: 0,
    pointerEvents: 'none',
    _web: { visibility: 'hidden' },
  },
  inset: { paddingHorizontal: spacing.xs },
}));
