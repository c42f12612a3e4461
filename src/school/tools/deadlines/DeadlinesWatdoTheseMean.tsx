import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { config } from '@/core/settings/config';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { BackButton } from '@/design/detail/BackButton';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { BodyText } from '@/design/text/BodyText';
import { FontIndex } from '@/design/text/FontIndex';
import { AutoSizeImage } from './AutoSizeImage';

const PICTURE = cloudinaryUtils.toImage(`https://${config.cloudFront.url}/appdeadlines-lesson-photo.png`);

const LESSON = [
  {
    title: 'Early Decision (ED):',
    lines: [
      'Binding: if you get in, you go. You promise to attend and to withdraw every other application.',
      'Notification: usually in December.',
    ],
  },
  {
    title: 'Early Decision II (ED II):',
    lines: ['Just as binding as early decision, with a later deadline.', 'Notification: usually in February.'],
  },
  {
    title: 'Early Action (EA):',
    lines: [
      'Not binding: you apply early, and still choose freely among the schools that admit you.',
      'Notification: usually in December or January.',
    ],
  },
  {
    title: 'Regular Decision:',
    lines: ['Not binding, and the deadline that most students use.', 'Notification: usually in March or April.'],
  },
  {
    title: 'Rolling Admissions:',
    lines: [
      'Not binding and without a set deadline. A college that shows no deadlines at all may be rolling.',
      'Notification: typically within a few weeks of applying.',
    ],
  },
];

/** What the names of the dates mean, and what a student commits to. */
export function DeadlinesWatdoTheseMean() {
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      <BackButton color={ColorIndex.black1} style={styles.back} />
      <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: insets.bottom + 24 }}>
        <AutoSizeImage imageUrl={PICTURE} width={width} />
        <View style={styles.lesson}>
          <BodyText role="heading" size="lg" customTextStyle={[styles.bold, styles.title]}>
            Dates and deadlines
          </BodyText>
          <BodyText size="md" italic>
            Here is what the different kinds of dates and deadlines mean for you.
          </BodyText>
          {LESSON.map(({ title, lines }) => (
            <View key={title}>
              <BodyText role="heading" size="lg" customTextStyle={styles.bold}>
                {title}
              </BodyText>
              {lines.map((line) => (
                <View key={line} style={styles.line}>
                  <BodyText size="md">•</BodyText>
                  <BodyText size="md" customTextStyle={styles.text}>
                    {line}
                  </BodyText>
                </View>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  back: { alignSelf: 'flex-start', padding: spacing.sm },
  lesson: { gap: spacing.sm, padding: spacing.sm },
  bold: { fontFamily: FontIndex.DMSans.Bold_700 },
  title: { fontSize: 20 },
  line: { flexDirection: 'row', gap: spacing.xs },
  text: { flex: 1 },
}));
