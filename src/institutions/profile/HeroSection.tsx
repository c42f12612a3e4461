import { type LayoutRectangle, Pressable, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { goToGoogleMaps } from '@/core/utils/Utils';
import { IconIndex } from '@/design/assets/IconIndex';
import { type ElementLocation, LocationAwareView } from '@/design/detail/LocationAwareView';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { alert } from '@/platform/confirm';
import { AnimatedButton } from '../AnimatedButton';
import { addressOf } from '../cards/providerTexts';
import { EmergingPathway } from '../EmergingPathway';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

const { darkPurple, white } = lightTheme.colors.brand;

type Props = {
  setEmergingPathwayNameLayout: (layout: ElementLocation) => void;
  /** The size of the name, which somebody else draws over the panel. */
  emergingPathwayNameDimensions?: LayoutRectangle;
};

/** The provider's pictures with what and where it is. */
export function HeroSection({ setEmergingPathwayNameLayout, emergingPathwayNameDimensions }: Props) {
  const { height } = useWindowDimensions();
  const address = addressOf(useEmergingPathwayData().emergingPathway);

  const openMap = async () => {
    try {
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
      <LocationAwareView
        locationName="schoolName"
        registerFn={(_, layout) => setEmergingPathwayNameLayout(layout)}
        style={nameAnchor}
      >
        <EmergingPathway.BlurredInfo schoolNameDimensions={emergingPathwayNameDimensions} />
      </LocationAwareView>
      {address ? (
        <Pressable role="button" aria-label="More about location" hitSlop={8} onPress={openMap} style={styles.map}>
          <AnimatedButton
            delay={2000}
            displayText={
              <NovariText
                type="body"
                size="sm"
                weight="bold"
                color={darkPurple}
                numberOfLines={1}
                maxFontSizeMultiplier={1}
              >
                More about location
              </NovariText>
            }
            icon={<IconIndex.FoldedMap color={darkPurple} width={20} height={20} />}
            containerStyle={mapButton}
            textContainerStyle={mapText}
          />
        </Pressable>
      ) : null}
    </View>
  );
}

// plain: in a browser neither an animated view nor one that lets touches through works with a theme's styles
const nameAnchor = {
  position: 'absolute',
  left: 12,
  right: 12,
  bottom: '40%',
  zIndex: 1,
  pointerEvents: 'none',
} as const;
const mapButton = {
  height: 36,
  maxWidth: 162,
  overflow: 'hidden',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 4,
  backgroundColor: white,
} as const;
const mapText = { overflow: 'hidden' } as const;

const styles = StyleSheet.create({
  hero: { width: '100%' },
  backdrop: { ...StyleSheet.absoluteFill },
  map: { position: 'absolute', right: 8, bottom: 25, zIndex: 1 },
});
