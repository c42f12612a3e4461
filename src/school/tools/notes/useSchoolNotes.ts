/*
 * Joins the stored notes of the open school with what the student has changed, and saves the
 * result. Changed reasons lie as a thin layer over the stored ones until a save succeeds. Saving
 * puts the school on the list first if needed, then writes, updates the local data and calls
 * `onSaved`.
 */
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import Toast from 'react-native-toast-message';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useTypedText } from '@/core/utils/useTypedText';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useSaveOpenSchool } from '@/school/profile/useSaveOpenSchool';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { getSelectedKeys, haveNotesChanged, type Selection, toSelection } from './noteAttributes';

/** The student's notes about the open school. `onSaved` runs once they are written. */
export function useSchoolNotes(onSaved: () => void) {
  const { schoolData, updateLocalSchoolData, refreshSchoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const { schoolService, globalProgressService } = useNovariPowerSync();
  const { isListKnown, saveFirst } = useSaveOpenSchool();
  const { INUN_ID, NAME, saved } = schoolData;

  const { text: notes, setText: setNotes, markSaved } = useTypedText(schoolData.notes ?? '');
  const [toggled, setToggled] = useState<Selection>({});
  // With "cost" and "size" stored, taking back "size" and adding "housing" gives cost true, size
  // false, housing true; "cost" and "housing" are then saved.
  const selection = { ...toSelection(schoolData.reasons), ...toggled };

  const { mutate, isPending } = useMutation({
    mutationFn: async (changes: { notes: string; reasons: string[] }) => {
      // Awaited, so a failure here skips the write and ends in `onError`.
      if (!saved) await saveFirst();
      const isWritten = await schoolService.saveNotes(String(INUN_ID), changes.notes, changes.reasons);
      // A result that merely says no has to become an error, or the success path would run.
      if (!isWritten) throw new Error('The notes could not be saved');
    },
    onSuccess: (_nothing, changes) => {
      // Comes before the toggles are cleared, so that the badges rest on the new reasons and not
      // on the old ones. The refresh and the progress count aren't awaited and don't hold up
      // `onSaved`.
      updateLocalSchoolData(changes);
      setToggled({});
      void refreshSchoolData();
      void globalProgressService.incrementProgressValue('list_customized', 1);
      Toast.show({ type: 'success', text1: `Notes for ${NAME} saved!` });
      // the text is for the student's eyes only
      BrazeCustomEvents.schoolNoteTaken(INUN_ID, '', changes.reasons);
    },
    onError: () =>
      Toast.show({
        type: 'error',
        text1: 'Your notes could not be saved',
        text2: 'They are still here. Please try again in a moment.',
      }),
  });

  return {
    name: NAME,
    notes,
    setNotes,
    selection,
    // Flips the merged value, so the first press on a stored reason records false.
    toggle: (key: string) => setToggled({ ...toggled, [key]: !selection[key] }),
    /** Notes are kept with the schools on the list: the first ones put theirs there. */
    saveTitle: !isListKnown ? 'Loading your list...' : saved ? 'Save' : 'Save school and notes',
    canSave: !isPending && isListKnown && haveNotesChanged(schoolData, notes, selection),
    save: () => {
      markSaved();
      // This `onSuccess` runs after the one above, and not at all if the component has unmounted
      // by then.
      mutate({ notes, reasons: getSelectedKeys(selection) }, { onSuccess: onSaved });
    },
  };
}
