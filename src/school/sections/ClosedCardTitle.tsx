import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { CardTitle } from '@/school/cards/CardTitle';

type Props = {
  title: string;
  /** With what stands below it. The buttons above and the rows below count on it. */
  height: number;
  /** How far it moves up when the frame's own title takes its place. */
  lift: number;
  isExpanded: boolean;
  /** In milliseconds. */
  transition: { delay: number; duration?: number };
  /** Stands below the title. */
  children?: ReactNode;
};

const { spacing } = lightTheme;

/** A title that leaves when its card opens. */
export function ClosedCardTitle({ title, height, lift, isExpanded, transition, children }: Props) {
  return (
    <Animated.View
      style={[
        { height, maxWidth: 220, paddingHorizontal: spacing.xs },
        cssTransition(
          ['transform', 'marginBottom', 'opacity'],
          {
            transform: [{ translateY: isExpanded ? -lift : 0 }],
            marginBottom: isExpanded ? spacing.xs - lift : spacing.xs,
            opacity: isExpanded ? 0 : 1,
          },
          transition,
        ),
      ]}
    >
      <CardTitle style={shrink}>{title}</CardTitle>
      {children}
    </Animated.View>
  );
}

const shrink = { flexShrink: 1 } as const;
