import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import Toast from 'react-native-toast-message';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { getSelectedKeys, haveNotesChanged, type Selection, toSelection } from './noteAttributes';

/** The student's notes about the open school. `onSaved` runs once they are written. */
export function useSchoolNotes(onSaved: () => void) {
  const { schoolData, updateLocalSchoolData, refreshSchoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const { schoolService, globalProgressService } = useNovariPowerSync();
  const { INUN_ID, NAME, saved } = schoolData;

  // what the student hasn't touched follows the record, which may still be on its way after a sign-in
  const [typedNotes, setNotes] = useState<string>();
  const [chosen, setSelection] = useState<Selection>();
  const notes = typedNotes ?? schoolData.notes ?? '';
  const selection = chosen ?? toSelection(schoolData.reasons);

  const { mutate, isPending } = useMutation({
    mutationFn: async (changes: { notes: string; reasons: string[] }) => {
      const isWritten = await schoolService.saveNotes(String(INUN_ID), changes.notes, changes.reasons);
      if (!isWritten) throw new Error('The notes could not be saved');
    },
    onSuccess: (_nothing, changes) => {
      updateLocalSchoolData(changes);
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
        text2: saved ? 'Please try again in a moment.' : `Save ${NAME} to your list first: notes are kept there.`,
      }),
  });

  return {
    name: NAME,
    notes,
    setNotes,
    selection,
    setSelection,
    canSave: !isPending && haveNotesChanged(schoolData, notes, selection),
    save: () => mutate({ notes, reasons: getSelectedKeys(selection) }, { onSuccess: onSaved }),
  };
}
