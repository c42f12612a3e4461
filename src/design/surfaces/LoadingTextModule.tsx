/*
 * Counts the seconds of a wait and picks the message and icon for the stage reached. An effect
 * restarts the count whenever `loading` changes, and the render derives the stage from it.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';

/** Seconds of waiting from which each message shows. */
const STAGES = [5, 15, 30] as const;
const LAST_STAGE = STAGES[2];

type Props = {
  loading: boolean;
  /**
   * Both lists are read by stage index, so they need an entry for each of the three stages.
   */
  loadingMessages: readonly string[];
  loadingIcons: readonly string[];
};

/** Says more the longer the student has to wait; nothing in the first seconds. */
export function LoadingTextModule({ loading, loadingMessages, loadingIcons }: Props) {
  const [seconds, setSeconds] = useState(0);

  useEffect(() => {
    setSeconds(0);
    if (!loading) return;
    const since = Date.now();
    const timer = setInterval(() => {
      // Measured from the clock, since interval ticks can come late: a tick after 5.02 seconds
      // still gives 5.
      const elapsed = Math.round((Date.now() - since) / 1000);
      setSeconds(elapsed);
      // No later stage exists, so the timer has nothing left to change.
      if (elapsed >= LAST_STAGE) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [loading]);

  // At 17 seconds this gives 1, the second message; at 3 it gives -1 and nothing is drawn.
  const stage = STAGES.findLastIndex((from) => seconds >= from);
  if (!loading || stage < 0) return null;
  return (
    <View style={styles.container} aria-live="polite">
      <NovariText type="body" style={styles.icon} aria-hidden>
        {loadingIcons[stage]}
      </NovariText>
      <NovariText type="body" style={styles.message}>
        {loadingMessages[stage]}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create((theme, rt) => ({
  container: {
    width: rt.screen.width,
    paddingTop: rt.insets.top,
    paddingBottom: rt.insets.bottom,
    paddingHorizontal: theme.spacing.md,
    gap: 30,
    alignItems: 'center',
  },
  icon: { fontSize: 90, textAlign: 'center' },
  message: { fontFamily: FontIndex.Prompt.Medium_500, fontSize: 24, lineHeight: 34, textAlign: 'center' },
}));
