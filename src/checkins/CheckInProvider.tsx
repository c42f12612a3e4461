import { createContext, type ReactNode, useContext, useMemo, useRef } from 'react';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import type { CheckInSet } from './sets/CheckInSet';
import { hasAnswers } from './sets/checkInProgress';
import { useGetCheckInQuestionSetQuery } from './sets/useGetCheckInQuestionSetQuery';
import { CheckInBottomSheet, type CheckInBottomSheetHandle } from './sheet/CheckInBottomSheet';

type CheckInContextValue = {
  /** Opens the check-in of this week at its first open question. */
  present: () => void;
  /** Null when there is none, undefined until that is known. */
  data: CheckInSet | null | undefined;
  isLoading: boolean;
};

const CheckInContext = createContext<CheckInContextValue | null>(null);

/** Gives every page of the tabs this week's check-in, and the sheet to answer it in. */
export function CheckInProvider({ children }: { children: ReactNode }) {
  const sheet = useRef<CheckInBottomSheetHandle>(null);
  const { data, isLoading } = useGetCheckInQuestionSetQuery();

  const value = useMemo(
    () => ({
      data,
      isLoading,
      present: () => {
        if (!data) {
          console.error('No question set found.');
          return;
        }
        if (!hasAnswers(data)) BrazeCustomEvents.checkInStarted(data);
        sheet.current?.present({ questionSet: data });
      },
    }),
    [data, isLoading],
  );

  return (
    <CheckInContext value={value}>
      {children}
      <CheckInBottomSheet ref={sheet} />
    </CheckInContext>
  );
}

export function useCheckInContext(): CheckInContextValue {
  const value = useContext(CheckInContext);
  if (!value) throw new Error('useCheckInContext must be used within a CheckInProvider');
  return value;
}
