/*
 * A button on a page's pictures that shows its label for two seconds and then folds down to the
 * map icon. The pressable takes the touch and carries the name for screen readers, which stays
 * when the label has folded away; `AnimatedButton` inside only draws.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { AnimatedButton } from './AnimatedButton';

const { darkPurple, white } = lightTheme.colors.brand;

type Props = {
  onPress: () => void;
  /** Where it stands on the pictures. */
  style: StyleProp<ViewStyle>;
  /** Plain, as for every animated view. */
  pillStyle: ViewStyle;
};

/** Leads from a page's pictures to the place on a map. */
export function LocationButton({ onPress, style, pillStyle }: Props) {
  return (
    <Pressable role="button" aria-label="More about location" hitSlop={8} onPress={onPress} style={style}>
      <AnimatedButton
        delay={2000}
        displayText={
          <NovariText
            type="body"
            size="sm"
            weight="bold"
            color={darkPurple}
            numberOfLines={1}
            maxFontSizeMultiplier={1}
          >
            More about location
          </NovariText>
        }
        icon={<IconIndex.FoldedMap color={darkPurple} width={20} height={20} />}
        containerStyle={{ ...pill, ...pillStyle }}
        textContainerStyle={text}
      />
    </Pressable>
  );
}

/**
 * The maximum equals the open width in `AnimatedButton`, so a smaller one would cut the pill while
 * it is open. Folded to 40, it leaves 10 on each side of the icon of 20.
 */
const pill = {
  height: 36,
  maxWidth: 162,
  overflow: 'hidden',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: white,
} as const;
/**
 * The label's box shrinks from 125 to 0; without this the text would spill over the icon.
 */
const text = { overflow: 'hidden' } as const;
