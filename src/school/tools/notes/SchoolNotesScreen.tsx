/*
 * Gives the notes about a school a page of their own, with badges for what the student likes, a
 * text field and a save button in the footer. `useSchoolNotes` holds the text and the selection
 * and decides when saving is possible; the page just lays them out. Badge presses and typing go to
 * the hook, whose new values come back on the next render.
 */
import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { ToolPage } from '../ToolPage';
import { AttributeBadges } from './AttributeBadges';
import { useSchoolNotes } from './useSchoolNotes';

/** What the student likes about the school, for their own eyes. */
export function SchoolNotesScreen() {
  const router = useRouter();
  // Going back is handed over as the callback for a finished save. After a failure the student
  // stays here, with the text still in the field.
  const { name, notes, setNotes, selection, toggle, saveTitle, canSave, save } = useSchoolNotes(() => router.back());

  // The button's title and its disabled state both come from the hook, so the label can change
  // from "Loading your list..." to "Save" without any logic here.
  return (
    <ToolPage
      title="Take Notes"
      footer={<NovariButton type="primary" size="xl" fullWidth title={saveTitle} disabled={!canSave} onPress={save} />}
    >
      <NovariText role="heading" type="body" size="lg" weight="bold">
        {`Your notes about ${name}`}
      </NovariText>
      <View style={styles.card}>
        <NovariText type="body" size="md" weight="medium">
          What do you like about this school?
        </NovariText>
        <NovariText type="label" size="md" weight="medium" style={styles.hint}>
          This will help us improve future school matches for you! Select all that apply
        </NovariText>
        <AttributeBadges selection={selection} onToggle={toggle} />
      </View>
      <View style={styles.notes}>
        <NovariText type="body" size="md" weight="medium">
          Notes
        </NovariText>
        <NovariText type="label" size="md" weight="medium" style={styles.hint}>
          Be sure to press save to save your notes when done.
        </NovariText>
        <NovariInputV2
          aria-label="Notes"
          multiline
          value={notes}
          setValue={setNotes}
          placeholder="Type here...."
          containerStyle={styles.field}
          inputContainerStyle={styles.fieldBox}
        />
      </View>
    </ToolPage>
  );
}

/**
 * `notes`, `field` and `fieldBox` grow together, so that the input can take up the height left
 * under the card. Without one of them the chain breaks and the field stays small; `minHeight`
 * keeps it at 160 or more on a short window.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    ...shadowStyle,
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  hint: { color: colors.neutrals[600] },
  notes: { flexGrow: 1, gap: spacing.xxs },
  field: { flexGrow: 1, minHeight: 160, marginTop: spacing.xs },
  fieldBox: { flexGrow: 1, alignItems: 'stretch' },
}));
