/*
 * Draws a card's header as an overlay whose row grows from a transparent strip 52 wide to a
 * full-width white bar while the title fades in. `isExpanded` drives these transitions and the
 * button, which stays mounted in both states.
 */
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { ExpandButton } from './ExpandButton';
import type { SectionHeaderProps } from './SectionHeader';

/** Over a closed card only the button shows; the title comes in with the open one. */
export function AnimatedSectionHeader({ title, isExpanded, onExpandPress = () => {} }: SectionHeaderProps) {
  // `box-none` lets touches beside the row fall through to the card beneath.
  return (
    <Animated.View pointerEvents="box-none" style={place}>
      <Animated.View
        style={[
          row,
          cssTransition(['width', 'backgroundColor'], {
            width: isExpanded ? '100%' : 52,
            backgroundColor: isExpanded ? 'white' : 'transparent',
          }),
        ]}
      >
        <Animated.View
          aria-hidden={!isExpanded}
          style={[titleBlock, cssTransition('opacity', { opacity: isExpanded ? 1 : 0 })]}
        >
          <NovariText role="heading" type="body" size="lg" weight="bold" numberOfLines={1}>
            {title}
          </NovariText>
        </Animated.View>
        <ExpandButton title={title} isExpanded={isExpanded} onPress={onExpandPress} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Being absolute, the header takes no room in the card, whose body starts beneath it. `alignItems`
 * holds the narrow row at the right edge, so it grows leftwards.
 */
const place = plainStyle({
  position: 'absolute',
  top: 16,
  left: 16,
  right: 10,
  zIndex: 10,
  alignItems: 'flex-end',
});
/**
 * Clipping keeps the title from spilling out while the row is narrow.
 */
const row = plainStyle({
  flexDirection: 'row',
  alignItems: 'flex-start',
  justifyContent: 'space-between',
  overflow: 'hidden',
});
const titleBlock = plainStyle({ flex: 1, paddingHorizontal: lightTheme.spacing.xs });
