import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSettingsStore } from '@/core/storage/useSettingsStore';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { getCardHeight, getCardOrder, getExpandedMinHeight, PINNED_SECTION_COUNT } from './cardSections';

/** The open school's cards in the order of their pages, with their heights. */
export function useSchoolDetailsSections() {
  const school = useSchoolData({ schoolDataGuaranteed: true });
  const sectionOrder = useSettingsStore((state) => state.sectionOrder);
  const { height } = useWindowDimensions();

  return useMemo(() => {
    // which others there are isn't known at first: none may come between those that the student already sees
    const sections = getCardOrder(school, sectionOrder).slice(0, school.isComplete ? undefined : PINNED_SECTION_COUNT);
    return {
      sections,
      heights: sections.map((id) => getCardHeight(id, school)),
      getHeight: (id: string) => getCardHeight(id, school),
      getExpandedMinHeight: (id: string) => getExpandedMinHeight(id, height),
    };
  }, [school, sectionOrder, height]);
}
