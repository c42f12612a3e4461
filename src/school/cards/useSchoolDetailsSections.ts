import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSettingsStore } from '@/core/storage/useSettingsStore';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { getCardHeight, getCardOrder, getExpandedMinHeight, PINNED_SECTION_COUNT } from './cardSections';

/** What a closed card gains when the phone's letters are twice as large. */
const ROOM_FOR_LETTERS = 140;

/** The open school's cards in the order of their pages, with their heights. */
export function useSchoolDetailsSections() {
  const school = useSchoolData({ schoolDataGuaranteed: true });
  const sectionOrder = useSettingsStore((state) => state.sectionOrder);
  const { height, fontScale } = useWindowDimensions();

  return useMemo(() => {
    const getHeight = (id: string) => getCardHeight(id, school) + ROOM_FOR_LETTERS * Math.max(0, fontScale - 1);
    // which others there are isn't known at first: none may come between those that the student already sees
    const sections = getCardOrder(school, sectionOrder).slice(0, school.isComplete ? undefined : PINNED_SECTION_COUNT);
    return {
      sections,
      heights: sections.map(getHeight),
      getHeight,
      getExpandedMinHeight: (id: string) => getExpandedMinHeight(id, height),
    };
  }, [school, sectionOrder, height, fontScale]);
}
