import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ExpandButton } from './ExpandButton';
import type { SectionHeaderProps } from './SectionHeader';

/** Over a closed card only the button shows; the title comes in with the open one. */
export function AnimatedSectionHeader({ title, isExpanded, onExpandPress = () => {} }: SectionHeaderProps) {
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

// animated views in a browser take plain styles only
const place = {
  position: 'absolute',
  top: 16,
  left: 16,
  right: 10,
  zIndex: 10,
  alignItems: 'flex-end',
} as const;
const row = {
  flexDirection: 'row',
  alignItems: 'flex-start',
  justifyContent: 'space-between',
  overflow: 'hidden',
} as const;
const titleBlock = { flex: 1, paddingHorizontal: lightTheme.spacing.xs } as const;
