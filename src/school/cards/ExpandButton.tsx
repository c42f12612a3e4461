/*
 * Draws a card's toggle, with its icon, label and rotation all following `isExpanded`. It keeps no
 * state: a press only calls `onPress`, and the owner has to pass the new flag back.
 */
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  /** Name of the card. */
  title?: string;
  isExpanded: boolean;
  onPress: () => void;
};

/** Opens and closes a card; its arrows turn on the way. */
export function ExpandButton({ title, isExpanded, onPress }: Props) {
  const color = lightTheme.colors.neutrals[400];
  // The icon is swapped at once while its wrapper turns. A missing or empty title falls back to
  // "card", giving "Open card".
  return (
    <Pressable
      role="button"
      aria-label={`${isExpanded ? 'Close' : 'Open'} ${title || 'card'}`}
      aria-expanded={isExpanded}
      hitSlop={20}
      onPress={onPress}
    >
      <Animated.View style={cssTransition('transform', { transform: [{ rotate: isExpanded ? '180deg' : '0deg' }] })}>
        {isExpanded ? (
          <IconIndex.Minimize width={16} height={16} color={color} />
        ) : (
          <IconIndex.v2.Expand color={color} />
        )}
      </Animated.View>
    </Pressable>
  );
}
