/*
 * Shows the map and the region cards working on one shared list, and the bottom sheet beside them.
 * Map and cards both replace `states`, so a change in one appears in the other. A press on a
 * partly selected region changes nothing in the list but unfolds that region's card through the
 * ref. The sheet isn't given this list; what it confirms only ends up in a line of text.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { PickRegionBottomSheet, type PickRegionHandle } from './PickRegionBottomSheet';
import { PickRegionStatePicker, type PickRegionStatePickerHandle } from './PickRegionStatePicker';
import { DEFAULT_MAP_OPTIONS } from './StateMapOption';
import { UsaStateMap } from './UsaStateMap';

function Gallery() {
  const sheet = useRef<PickRegionHandle>(null);
  const picker = useRef<PickRegionStatePickerHandle>(null);
  // Copied because the default list is readonly, while the setter has to accept the mutable arrays
  // that the map and the cards hand over.
  const [states, setStates] = useState([...DEFAULT_MAP_OPTIONS]);
  const [confirmed, setConfirmed] = useState('Nothing confirmed yet');
  return (
    <View style={styles.list}>
      <UsaStateMap states={states} setStates={setStates} onPress={({ region }) => picker.current?.openRegion(region)} />
      <PickRegionStatePicker ref={picker} states={states} onChange={setStates} />
      <NovariText type="body" size="sm" weight="regular">
        {confirmed}
      </NovariText>
      <NovariButton type="primary" size="lg" title="Pick from a map" onPress={() => sheet.current?.present()} />
      <PickRegionBottomSheet
        ref={sheet}
        onConfirmPress={(rows) => {
          // The rows may include unselected ones, so the text gives the number of all rows but the
          // codes of the selected ones only.
          const chosen = rows.filter(({ selected }) => selected).map(({ name }) => name);
          setConfirmed(`${rows.length} rows, selected: ${chosen.join(' ')}`);
          sheet.current?.close();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.sm } }));

export default { title: 'Regions and states', Gallery };
