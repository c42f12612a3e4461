/*
 * Lays out the first page of a check-in as one column: a lead-in, a picture with the heading and
 * its reason, and a line on how long the questions take. It keeps no state and offers nothing to
 * press; the number of questions comes in as a prop and decides the wording of the last line.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

/** So many questions take a minute. */
const A_MINUTE = 7;

/** Why a check-in is worth a minute. */
export function IntroScreen({ questionsLength = 0 }: { questionsLength?: number }) {
  // Up to A_MINUTE questions count as one minute, so 7 reads "less than 1 minute" and 8 reads
  // "less than 2 minutes". The wording has no third step: 30 questions would still say 2 minutes.
  return (
    <View style={styles.screen}>
      <NovariText type="body" size="md" weight="regular" style={styles.text}>
        We know applying to college can get overwhelming...
      </NovariText>
      <View style={styles.middle}>
        <NovariImage source={ThiingsIndex.studentHoldingPapers} style={styles.picture} contentFit="contain" />
        <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.text}>
          Take a quick moment to reflect on how things feel
        </NovariText>
        <NovariText type="body" size="sm" weight="regular" style={[styles.text, styles.reason]}>
          {
            'Most students feel unsure, stressed, hopeful\n(or all of it at once). Understanding your experience helps you move forward with confidence'
          }
        </NovariText>
      </View>
      <NovariText type="body" size="md" weight="medium" style={[styles.text, styles.length]}>
        {`${questionsLength} questions • less than ${questionsLength <= A_MINUTE ? '1 minute' : '2 minutes'}`}
      </NovariText>
    </View>
  );
}

/**
 * The screen and its middle part both grow, which hands spare height down to the picture. It
 * starts from 60 and stops at 210.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', gap: spacing.md },
  middle: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', gap: spacing.sm },
  // takes what the texts leave: on a small phone the last one would lie below the button
  picture: { flexGrow: 1, flexBasis: 60, maxHeight: 210, width: 210 },
  text: { textAlign: 'center' },
  reason: { color: colors.neutrals[500] },
  length: { color: colors.brand.boldPurple },
}));
