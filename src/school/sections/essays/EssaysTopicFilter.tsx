/*
 * Offers the essay topics as a horizontally scrolling row of chips, of which one is selected. The
 * component holds no selection of its own: a press reports the topic through onSelect, and the
 * chip changes colour once the parent passes it back as selected.
 */
import { Pressable, ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

/**
 * The keys double as the EssayTopic type. EssaysList uses an essay's kind as a topic, so a new
 * kind needs a label here.
 */
const labels = { all: 'All', portal: 'Essays', supplemental: 'Supplemental' };
export type EssayTopic = keyof typeof labels;

type Props = { topics: readonly EssayTopic[]; selected: EssayTopic; onSelect: (topic: EssayTopic) => void };

const { brand, neutrals } = lightTheme.colors;
/**
 * Shared by the background and the text colour so that both finish together; with different
 * durations the label could be hard to read halfway.
 */
const CHANGE = { duration: 300 };

export function EssaysTopicFilter({ topics, selected, onSelect }: Props) {
  return (
    <>
      <NovariText type="body" size="md" weight="regular">
        Topics
      </NovariText>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label="Topics"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {topics.map((topic) => {
          // Feeds both aria-checked and the colours, so what a screen reader announces matches
          // what is seen.
          const isSelected = topic === selected;
          const backgroundColor = isSelected ? brand.boldPurple : brand.lightBlue;
          return (
            <Pressable key={topic} role="radio" aria-checked={isSelected} onPress={() => onSelect(topic)}>
              <Animated.View style={[chip, cssTransition('backgroundColor', { backgroundColor }, CHANGE)]}>
                <NovariAnimatedText
                  type="body"
                  size="sm"
                  weight="regular"
                  style={cssTransition('color', { color: isSelected ? brand.white : neutrals[500] }, CHANGE)}
                >
                  {labels[topic]}
                </NovariAnimatedText>
              </Animated.View>
            </Pressable>
          );
        })}
      </ScrollView>
    </>
  );
}

/**
 * Built once from lightTheme when the module loads, unlike the chips style below, which gets its
 * spacing from the theme passed to StyleSheet.create.
 */
const chip = plainStyle({ paddingHorizontal: 12, paddingVertical: 6, borderRadius: lightTheme.radius.full });

const styles = StyleSheet.create(({ spacing }) => ({ chips: { gap: spacing.xs } }));
