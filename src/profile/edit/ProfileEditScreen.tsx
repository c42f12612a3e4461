/*
 * Lists the questions of EDITABLE_QUESTIONS with the student's present answers, each row leading
 * to the page that edits it. The lines aren't stored: on each render the question's own `describe`
 * makes them from the current profile, so a changed answer shows as soon as the profile hook
 * delivers it. Whether the profile is ready matters only for a question without an answer.
 */
import { router } from 'expo-router';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useIsProfileReady } from '@/onboarding/useIsProfileReady';
import { useReactiveProfile } from '@/onboarding/useReactiveProfile';
import { SettingsItemPressable } from '../settings/SettingsItemPressable';
import { EDITABLE_QUESTIONS } from './answerSummaries';

/**
 * Taken from the light theme directly, for the `color` props that want a plain value instead of a
 * style.
 */
const { brand, neutrals } = lightTheme.colors;

/** What the app believes about the student, to put right. */
export function ProfileEditScreen() {
  const profile = useReactiveProfile();
  const isReady = useIsProfileReady();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content(top, bottom)}
    >
      <View style={styles.header}>
        <SettingsBackArrow />
        <NovariText type="body" size="xl" weight="bold" role="heading">
          Edit Profile
        </NovariText>
      </View>
      <NovariText type="label" size="sm" weight="medium" color={neutrals[500]} style={styles.section}>
        SEARCH PREFERENCES
      </NovariText>
      {EDITABLE_QUESTIONS.map(({ id, title, describe }) => {
        // Undefined stands for no answer, and the fallback below relies on that; an empty string
        // would pass through `??` and leave the line blank.
        const answer = describe(profile);
        // An answer that is already there shows even before loading ends: a graduation year of
        // 2027 reads "2027" at once. Without one, the line is "Loading..." until the profile is
        // ready and "Not answered" after that.
        const line = answer ?? (isReady ? 'Not answered' : 'Loading...');
        // The label joins both texts, so a screen reader says "Graduation Year: 2027". Purple
        // marks only a question known to be unanswered; during loading the line stays grey.
        return (
          <SettingsItemPressable
            key={id}
            role="link"
            aria-label={`${title}: ${line}`}
            onPress={() => router.navigate(`/profile/edit/question/${id}`)}
          >
            <View style={styles.row}>
              <View style={styles.texts}>
                <NovariText type="body" size="md" weight="medium">
                  {title}
                </NovariText>
                <NovariText
                  type="body"
                  size="sm"
                  weight="regular"
                  numberOfLines={1}
                  color={answer || !isReady ? neutrals[500] : brand.boldPurple}
                >
                  {line}
                </NovariText>
              </View>
              <IconIndex.v2.ArrowRight width={18} height={18} color={neutrals[400]} />
            </View>
          </SettingsItemPressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { backgroundColor: colors.brand.white },
  // The top inset is added to the padding, while the bottom one competes with it and the larger
  // counts.
  content: (topInset: number, bottomInset: number) => ({
    paddingTop: topInset + spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  section: { paddingTop: spacing.md },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutrals[200],
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: 2 },
}));
