/*
 * Opens the check-in flow in a bottom sheet when a parent asks for it through the ref. The set
 * passed to `present` goes through the sheet to `CheckInFlow`, while the streak comes from the
 * query of all check-ins and can change while the sheet is open.
 */
import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import type { CheckInSet } from '../sets/CheckInSet';
import { findFirstUnanswered } from '../sets/checkInProgress';
import { useGetAllCheckInQuestionSetsQuery } from '../sets/useGetAllCheckInQuestionSetsQuery';
import { CheckInFlow } from './CheckInFlow';

type Opened = { questionSet: CheckInSet };
export type CheckInBottomSheetHandle = {
  /** Does nothing when every question has its answer. */
  present: (opened: Opened) => void;
};

/** Where the student answers a check-in. */
export function CheckInBottomSheet({ ref }: { ref?: Ref<CheckInBottomSheetHandle> }) {
  const sheet = useRef<SheetHandle<Opened>>(null);
  // Used on closing: invalidating the list of all sets makes the queries in use fetch it again.
  const queryClient = useQueryClient();
  // Counts as 0 until there is a history.
  const streak = useGetAllCheckInQuestionSetsQuery({ select: (history) => history.streak }).data ?? 0;

  useImperativeHandle(ref, () => ({
    present: (opened) => {
      // With nothing open the index is -1, and the flow would go straight to its outro.
      if (findFirstUnanswered(opened.questionSet) >= 0) sheet.current?.present(opened);
    },
  }));

  return (
    <Sheet<Opened>
      ref={sheet}
      snapPoints={['90%']}
      accessibilityLabel="Weekly check-in"
      onClose={() => queryClient.invalidateQueries({ queryKey: useGetAllCheckInQuestionSetsQuery.getKey() })}
    >
      {({ questionSet }, close) => (
        <CheckInFlow
          questionSet={questionSet}
          streak={streak}
          onClose={close}
          onViewAll={() => {
            // Closed first, so that the sheet doesn't stay open over the page.
            close();
            router.navigate('/check-ins/weekly-check-in');
          }}
        />
      )}
    </Sheet>
  );
}
