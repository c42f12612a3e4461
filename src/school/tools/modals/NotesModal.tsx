/*
 * Lets the student pick what they like about a school and write notes, in a box over the cards.
 * Everything it shows and changes comes from `useSchoolNotes`, which the full page uses as well,
 * so both follow the same rules for saving. The store supplies the way to close, and the hook
 * calls it after a successful save; a failed one leaves the box open.
 */
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { useSchoolDetailsStore } from '@/school/cards/toolbar/useSchoolDetailsStore';
import { AttributeBadges } from '../notes/AttributeBadges';
import { useSchoolNotes } from '../notes/useSchoolNotes';
import { SchoolDetailsToolBarModal, TitleAndSubtitle } from './SchoolDetailsToolBarModal';

/** The notes page in small, over the card screen. */
export function NotesModal() {
  const closeModal = useSchoolDetailsStore((state) => state.closeModal);
  // The hook is called here and not inside the box, which draws nothing while closed. Toggled
  // reasons therefore survive closing and opening again, as long as this component stays mounted.
  const { name, notes, setNotes, selection, toggle, saveTitle, canSave, save } = useSchoolNotes(closeModal);
  // With "handled", a tap on a badge or on the button counts at once while the keyboard is open,
  // instead of being spent on closing it. The title is shared with the page and put in lower case
  // here: "Save school and notes" becomes "save school and notes".
  return (
    <SchoolDetailsToolBarModal name="notes" aria-label="Your notes">
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <NovariText type="body" size="lg" weight="bold">
          {`Your notes about ${name}`}
        </NovariText>
        <View style={styles.card}>
          <TitleAndSubtitle
            title="What do you like about this school?"
            subtitle="This will help us to improve future school matches for you! Select all that apply"
          />
          <AttributeBadges selection={selection} onToggle={toggle} />
        </View>
        <TitleAndSubtitle title="Notes" subtitle="Be sure to press save to save your notes when done." />
        <NovariInputV2
          aria-label="Notes"
          multiline
          value={notes}
          setValue={setNotes}
          placeholder="Type here...."
          inputContainerStyle={styles.field}
        />
        <NovariButton
          type="secondary"
          size="sm"
          color="transparent"
          title={saveTitle.toLowerCase()}
          disabled={!canSave}
          onPress={save}
        />
      </ScrollView>
    </SchoolDetailsToolBarModal>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  content: { gap: spacing.sm },
  card: {
    ...shadowStyle,
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  field: { height: 100, alignItems: 'flex-start' },
}));
