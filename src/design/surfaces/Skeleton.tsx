import { createContext, type ReactNode, useContext } from 'react';
import { type DimensionValue, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { lightTheme } from '@/design/theme/lightTheme';

const { neutrals } = lightTheme.colors;
const COLORS = { light: neutrals[200], dark: neutrals[700] };

const GroupContext = createContext(true);

type Props = {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  colorMode?: keyof typeof COLORS;
  /** Without it the surrounding group decides, and without a group it shows. */
  show?: boolean;
  /** Shown once the placeholder goes. Until then they give it its size, where it has none of its own. */
  children?: ReactNode;
};

/** A bar that breathes where content will be. */
export function Skeleton({ width, height, radius = 8, colorMode = 'light', show, children }: Props) {
  const isGroupShown = useContext(GroupContext);
  if (!(show ?? isGroupShown)) return children;
  return (
    <Animated.View
      aria-hidden
      style={{
        width,
        height,
        borderRadius: radius,
        backgroundColor: COLORS[colorMode],
        animationName: { from: { opacity: 1 }, to: { opacity: 0.45 } },
        animationDuration: '800ms',
        animationTimingFunction: 'ease-in-out',
        animationIterationCount: 'infinite',
        animationDirection: 'alternate',
      }}
    >
      {children ? <View style={{ opacity: 0 }}>{children}</View> : null}
    </Animated.View>
  );
}

/** Shows or hides all placeholders inside it at once. */
Skeleton.Group = function SkeletonGroup({ show, children }: { show: boolean; children?: ReactNode }) {
  return <GroupContext value={show}>{children}</GroupContext>;
};
