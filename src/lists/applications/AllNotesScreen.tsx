/*
 * Shows the student's essay notes in titled sections, each note as a row that leads to its essay.
 * The query fetches the entries and `toNoteSections` groups them before they reach the component.
 * The sync state then decides whether an empty result means that there are no notes, or that their
 * essays have yet to arrive.
 */
import { BlurView } from 'expo-blur';
import { useRouter } from 'expo-router';
import { Pressable, SectionList, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useContextualTikoFocusEffect } from '@/assistant/useContextualTikoFocusEffect';
import { IconIndex } from '@/design/assets/IconIndex';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { EssayNoteEntry } from '@/services/applications/EssayNotes';
import { useGetEssayNotesQuery } from '@/services/applications/useGetEssayNotesQuery';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { listStyles } from './listStyles';
import { toNoteSections } from './noteSections';

const grey = lightTheme.colors.neutrals[400];
/**
 * TanStack Query runs `select` again when the data or the function changes. Defined once out here,
 * it doesn't regroup the notes at each render. It also passes on the entries alone, leaving the
 * second parameter, the current time, to its default.
 */
const toSections = (entries: EssayNoteEntry[]) => toNoteSections(entries);

/** The student's notes on essays. */
export function AllNotesScreen() {
  useContextualTikoFocusEffect({ hint: 'View essay notes below!' });
  const { data: sections = [], isPending, isFetching } = useGetEssayNotesQuery({ select: toSections });
  // notes may be older than the sign-in: they show as soon as their essays are here
  const awaitsEssays = useAwaitsFirstSync(isFetching, 'catalogue');

  // The spinner covers the first load, and an empty result for as long as the first sync is
  // awaited; one section is enough to show the list, even if more may come. Row keys join id and
  // type, so the same id under two types makes two rows.
  return (
    <View style={listStyles.page}>
      {isPending || (awaitsEssays && sections.length === 0) ? (
        <LottieSpinner />
      ) : (
        <SectionList
          sections={sections}
          keyExtractor={({ note }) => `${note.essay_id}_${note.essay_type}`}
          renderItem={({ item }) => <NoteRow entry={item} />}
          renderSectionHeader={({ section }) => (
            <View style={styles.sectionHeader}>
              <BlurView tint="light" intensity={85} style={StyleSheet.absoluteFill} />
              <NovariText type="body" size="md" weight="bold" role="heading">
                {section.title}
              </NovariText>
            </View>
          )}
          ListHeaderComponent={
            <NovariText type="body" size="lg" weight="bold" role="heading">
              Your essay notes
            </NovariText>
          }
          ListEmptyComponent={
            <NovariText type="body" size="md" weight="regular" color={lightTheme.colors.neutrals[600]}>
              You have none yet. Take notes on essays as you read them.
            </NovariText>
          }
          stickySectionHeadersEnabled={false}
          bounces={false}
          contentContainerStyle={listStyles.belowHeader}
        />
      )}
    </View>
  );
}

/**
 * `Required` means that the prompt and the name must be there: entries without them have to be
 * dropped or filled before they reach a row.
 */
function NoteRow({ entry }: { entry: Required<EssayNoteEntry> }) {
  const router = useRouter();
  const { essay_id, essay_type } = entry.note;
  // The route takes the type along with the id, and the id as text, since route parameters are
  // strings.
  return (
    <Pressable
      role="link"
      onPress={() =>
        router.navigate({
          pathname: '/application/essay-detail/[essay_type]/[essay_id_for_type]',
          params: { essay_type, essay_id_for_type: String(essay_id) },
        })
      }
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <NovariText type="body" size="md" weight="regular" numberOfLines={1}>
          {entry.prompt}
        </NovariText>
        <NovariText type="body" size="sm" weight="regular" color={grey}>
          {entry.schoolOrPortalName}
        </NovariText>
      </View>
      <IconIndex.v2.ChevronRight color={grey} />
    </Pressable>
  );
}

/**
 * `overflow` keeps the blur inside the section header. `flex: 1` gives the texts the width that
 * the arrow leaves, so a long prompt is cut off before it.
 */
const styles = StyleSheet.create(({ opacity, spacing }) => ({
  sectionHeader: { paddingVertical: spacing.xs, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 52 },
  pressed: { opacity: opacity[50] },
  texts: { flex: 1, gap: spacing.xxs },
}));
