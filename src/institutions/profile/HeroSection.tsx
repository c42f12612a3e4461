/*
 * Fills the upper half of the window with the provider's pictures, a blurred panel that keeps room
 * for the name, and a button to the map. The name itself is drawn elsewhere: its size comes in as
 * a prop, the panel is built around it, and the panel's location goes back through
 * `setEmergingPathwayNameLayout`.
 */
import { type LayoutRectangle, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { goToGoogleMaps } from '@/core/utils/Utils';
import { type ElementLocation, LocationAwareView } from '@/design/detail/LocationAwareView';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { plainStyle } from '@/design/theme/plainStyle';
import { alert } from '@/platform/confirm';
import { addressOf } from '../cards/providerTexts';
import { EmergingPathway } from '../EmergingPathway';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { LocationButton } from '../LocationButton';

type Props = {
  setEmergingPathwayNameLayout: (layout: ElementLocation) => void;
  /** The size of the name, which somebody else draws over the panel. */
  emergingPathwayNameDimensions?: LayoutRectangle;
};

/** The provider's pictures with what and where it is. */
export function HeroSection({ setEmergingPathwayNameLayout, emergingPathwayNameDimensions }: Props) {
  const { height } = useWindowDimensions();
  // A falsy address leaves out the map button, so `openMap` runs with an address in hand.
  const address = addressOf(useEmergingPathwayData().emergingPathway);

  const openMap = async () => {
    try {
      // The `await` keeps a rejected promise inside the `try`; without it the student would get no
      // message when the map fails to open.
      await goToGoogleMaps(address);
    } catch {
      await alert({ title: 'The map URL cannot be opened at this time.' });
    }
  };

  return (
    <View style={[styles.hero, { height: height / 2 }]}>
      {/* shows where there are no pictures */}
      <BrandGradient style={styles.backdrop} />
      <EmergingPathway.ImageCarrousel />
      {/* without the name's size it would lack room for it, and the name would jump */}
      {emergingPathwayNameDimensions && (
        <LocationAwareView
          locationName="schoolName"
          registerFn={(_, layout) => setEmergingPathwayNameLayout(layout)}
          pageHeight={height}
          style={nameAnchor}
        >
          <EmergingPathway.BlurredInfo schoolNameDimensions={emergingPathwayNameDimensions} />
        </LocationAwareView>
      )}
      {address ? <LocationButton onPress={openMap} style={styles.map} pillStyle={{ borderRadius: 4 }} /> : null}
    </View>
  );
}

/**
 * The percentage refers to the hero, not the window: in a window of 800 the hero is 400 high and
 * the panel ends 160 above its lower edge. Without touches of its own, the panel lets swipes reach
 * the pictures beneath.
 */
const nameAnchor = plainStyle({
  position: 'absolute',
  left: 12,
  right: 12,
  bottom: '40%',
  zIndex: 1,
  pointerEvents: 'none',
});

const styles = StyleSheet.create({
  hero: { width: '100%' },
  backdrop: { ...StyleSheet.absoluteFill },
  map: { position: 'absolute', right: 8, bottom: 25, zIndex: 1 },
});
