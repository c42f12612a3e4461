/*
 * Switches between the list of collections and the list of saved scholarships, and gives whichever
 * is shown the same header with the tabs.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getBandHeight } from '@/assistant/TikoBand';
import { CollectionList } from './CollectionList';
import { SavedList } from './SavedList';
import { ScholarshipHeader, type ScholarshipTab } from './ScholarshipHeader';

/** Money for college: collections to look through, and what the student has saved of them. */
export function ScholarshipsScreen() {
  // The state lives here and not in the header: switching replaces the list and with it the header
  // inside, which would lose its own state.
  const [selectedTab, setSelectedTab] = useState<ScholarshipTab>('collections');
  const header = <ScholarshipHeader selectedTab={selectedTab} setSelectedTab={setSelectedTab} />;
  return (
    <View style={styles.page}>
      {selectedTab === 'collections' ? <CollectionList header={header} /> : <SavedList header={header} />}
    </View>
  );
}

const styles = StyleSheet.create(({ colors }, { breakpoint }) => ({
  page: { flex: 1, paddingTop: getBandHeight(breakpoint), backgroundColor: colors.brand.white },
}));
