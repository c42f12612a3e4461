/*
 * Shows the provider's type, the number of its programs and its place in white on a panel. The
 * record comes from the context, while the size of the name comes from the caller and goes on to
 * `NamePanel`. The type and the place are left out when the record has none; the count of programs
 * is drawn in either case.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NamePanel } from '@/design/detail/NamePanel';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { countPrograms, placeOf } from './providerTexts';

/**
 * Icons and texts take their colour as a prop, so it is read from the light theme here rather than
 * from the style sheet's theme.
 */
const { white } = lightTheme.colors.brand;

type Props = {
  /** The size of the name that is drawn over the panel. */
  schoolNameDimensions?: { width: number; height: number };
};

/** What kind of provider it is and where, on a panel that reaches up behind its name. */
export function EmergingPathwayBlurredInfo({ schoolNameDimensions }: Props) {
  const { emergingPathway } = useEmergingPathwayData();
  // Worked out once, since it decides whether the marker is drawn and is also the text beside it.
  const place = placeOf(emergingPathway);

  return (
    <NamePanel nameSize={schoolNameDimensions}>
      <View style={styles.rows}>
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
      </View>
    </NamePanel>
  );
}

/**
 * In React Native a row's children don't shrink unless told to. Both `place` and the `text` inside
 * it need `flexShrink`: with only one of them, a long place name would run past the panel's edge
 * instead of wrapping.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  rows: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  place: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  text: { flexShrink: 1 },
  badge: { padding: 3, borderRadius: radius.sm, backgroundColor: colors.brand.orange },
}));
