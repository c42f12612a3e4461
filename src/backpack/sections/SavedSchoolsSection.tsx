/*
 * Shows one card with the number of saved schools and the picture of the latest one, and leads to
 * the list. Number and picture come from separate hooks, so either can be there without the other.
 * A press closes the backpack through the shared store and opens the list in the same handler.
 */
import { router } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useBackpackLatestSavedSchool, useBackpackSchools, useOnceCounted } from '../useBackpackDataStore';
import { useBackpackStore } from '../useBackpackStore';
import { countLabel, SectionCard } from './SectionCard';

/**
 * The icon takes its colour as a prop and not from the stylesheet, so these come straight from the
 * light theme.
 */
const { brand, blue } = lightTheme.colors;

export function SavedSchoolsSection() {
  return <SavedSchoolsCard />;
}

/** How many schools are on the list, with a picture of the newest. */
function SavedSchoolsCard() {
  const schools = useOnceCounted(useBackpackSchools());
  // Undefined without a saved school. With no picture the square stays grey with a blue building;
  // with one, the building turns white and a veil of 30% black lies between, so that it stands out
  // from the photo.
  const imageUrl = useBackpackLatestSavedSchool()?.imageUrl;
  const setExpanded = useBackpackStore((store) => store.setExpanded);
  return (
    <SectionCard
      aria-label={countLabel('Saved Schools', schools)}
      onPress={() => {
        // Navigation follows at once here, without the head start that the cards of
        // InterestsSection give the sheet.
        setExpanded(false);
        router.navigate('/schools/list');
      }}
    >
      <View style={styles.picture}>
        {imageUrl ? <NovariImage source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} /> : null}
        <View style={[styles.middle, imageUrl ? styles.veil : null]}>
          <IconIndex.v2.Building color={imageUrl ? brand.white : blue[700]} />
        </View>
      </View>
      <NovariText type="body" size="lg" weight="bold" style={styles.title}>
        Saved Schools
      </NovariText>
      <NovariText type="body" size="lg" weight="bold">
        {schools}
      </NovariText>
    </SectionCard>
  );
}

const styles = StyleSheet.create(({ colors, radius }) => ({
  picture: {
    width: 56,
    height: 56,
    overflow: 'hidden',
    borderRadius: radius.mdlg,
    backgroundColor: colors.neutrals[200],
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  title: { flex: 1, color: colors.brand.solidBlack },
}));
