import { BlurView } from 'expo-blur';
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { countPrograms, placeOf } from './providerTexts';

const { white } = lightTheme.colors.brand;
/** The panel reaches this much further than the name that is drawn over it. */
const NAME_MARGIN = 20;

type Props = {
  /** The size of the name that is drawn over the panel. */
  schoolNameDimensions?: { width: number; height: number };
};

/** What kind of provider it is and where, on a panel that reaches up behind its name. */
export function EmergingPathwayBlurredInfo({ schoolNameDimensions }: Props) {
  const { emergingPathway } = useEmergingPathwayData();
  const [ownWidth, setOwnWidth] = useState(0);
  const place = placeOf(emergingPathway);
  const width = schoolNameDimensions && Math.max(ownWidth, schoolNameDimensions.width + NAME_MARGIN);

  return (
    <View
      onLayout={({ nativeEvent }) => setOwnWidth((known) => known || nativeEvent.layout.width)}
      style={[styles.panel, !!width && { width }]}
    >
      <BlurView tint="dark" intensity={40} style={{ ...blur, paddingTop: (schoolNameDimensions?.height ?? 20) + 8 }}>
        {emergingPathway.institution_type ? (
          <View style={styles.row}>
            <View style={styles.badge}>
              <IconIndex.v2.Building01 color={white} width={14} height={14} />
            </View>
            <NovariText type="body" size="sm" weight="medium" color={white} style={styles.text}>
              {emergingPathway.institution_type}
            </NovariText>
          </View>
        ) : null}
        <View style={styles.row}>
          <NovariText type="body" size="sm" weight="regular" color={white}>
            {countPrograms(emergingPathway.programs)}
          </NovariText>
          {place ? (
            <View style={styles.place}>
              <IconIndex.v2.Marker color={white} width={15} height={15} />
              <NovariText type="body" size="sm" weight="regular" color={white} style={styles.text}>
                {place}
              </NovariText>
            </View>
          ) : null}
        </View>
      </BlurView>
    </View>
  );
}

// plain: the blur knows no theme's styles in a browser
const blur = { gap: 6, paddingLeft: 12, paddingRight: 15, paddingBottom: 8 };

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  panel: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginLeft: -12,
    overflow: 'hidden',
    borderTopRightRadius: radius.lg,
    borderBottomRightRadius: radius.lg,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  place: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  text: { flexShrink: 1 },
  badge: { padding: 3, borderRadius: radius.sm, backgroundColor: colors.brand.orange },
}));
