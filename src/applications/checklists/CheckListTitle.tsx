/*
 * Draws a checklist's heading, with an arrow if there is something to open, and plays its
 * completion in two steps. One effect watches `checkListCompleted` and drives both flags: the
 * colour starts to fade at once, and the line through the text follows by timer.
 */
import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { Collapsible } from '@/design/surfaces/Collapsible';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';

const { boldPurple, lightPurple } = lightTheme.colors.brand;
/**
 * In milliseconds. It is both the length of the colour transition and the delay of the line, so
 * the two stay in step.
 */
const FADE = 400;

type Props = {
  title: string;
  /** Of the arrow */
  color: string;
  /** Without it there is no arrow. */
  onCtaPress?: () => void;
  checkListCompleted?: boolean;
};

/** The name of a checklist. It fades when all is done, and is crossed out once it has faded. */
export function CheckListTitle({ title, color, onCtaPress, checkListCompleted = false }: Props) {
  // Both flags start out false, so a checklist that is already complete when it mounts plays the
  // fade as well.
  const [isFaded, setIsFaded] = useState(false);
  const [isStruck, setIsStruck] = useState(false);
  useEffect(() => {
    setIsFaded(checkListCompleted);
    setIsStruck(false);
    if (!checkListCompleted) return;
    const timer = setTimeout(() => setIsStruck(true), FADE);
    // If a task is reopened after 200 of the 400 ms, this cancels the timer, and the title is not
    // crossed out late.
    return () => clearTimeout(timer);
  }, [checkListCompleted]);
  const ink = cssTransition('color', { color: isFaded ? lightPurple : boldPurple }, { duration: FADE });

  return (
    <View style={styles.row}>
      <View style={styles.fill}>
        <NovariAnimatedText
          type="body"
          size="md"
          weight="bold"
          role="heading"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[ink, { textDecorationLine: isStruck ? 'line-through' : 'none' }]}
        >
          {title}
        </NovariAnimatedText>
        <Collapsible isOpen={checkListCompleted}>
          <NovariAnimatedText type="body" size="sm" weight="medium" style={ink}>
            (Completed)
          </NovariAnimatedText>
        </Collapsible>
      </View>
      {onCtaPress && (
        <Pressable role="button" aria-label={`Tasks of ${title}`} hitSlop={12} onPress={onCtaPress}>
          <IconIndex.v2.ArrowRight color={color} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
}));
