import { useEffect } from 'react';
import { marketing } from '@/platform/marketing';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useBrazeStore } from '../badges/useBrazeStore';

/** Keeps the student's content cards as the marketing service reports them. */
export function useAddBrazeListeners(): void {
  // before the service knows this student, it would report the last one's cards
  const { data: studentId } = useGetUserQuery({ select: (student) => student?.id });

  useEffect(() => {
    if (!studentId) return;
    console.info('useAddBrazeListeners is running');
    const remove = marketing.onContentCardsUpdated((cards) => {
      try {
        useBrazeStore.getState().setContentCards(cards);
      } catch (error) {
        console.error('Error getting content cards', error);
      }
    });
    marketing.requestContentCardsRefresh();
    return remove;
  }, [studentId]);
}
