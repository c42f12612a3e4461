import { BlurView } from 'expo-blur';
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { schoolUtils } from '@/services/schools/schoolUtils';
import { useSchoolData } from '../SchoolContext';
import { WeatherLine } from './WeatherLine';

const { white } = lightTheme.colors.brand;

/** Where the school lies and what the weather is like there, on a panel that reaches up behind the school's name. */
export function SchoolBlurredInfo({
  schoolNameDimensions,
}: {
  /** The size of the name that is drawn over the panel. */
  schoolNameDimensions?: { width: number; height: number };
}) {
  const { CITY, STATE_CODE, CMPS_SETTING } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  const [ownWidth, setOwnWidth] = useState(0);

  const nameWidth = schoolNameDimensions ? schoolNameDimensions.width + 20 : 0;
  const place = [CITY, STATE_CODE].filter(Boolean).join(', ');
  return (
    <View
      onLayout={({ nativeEvent }) => setOwnWidth((width) => width || nativeEvent.layout.width)}
      style={[styles.panel, !!schoolNameDimensions && { width: Math.max(ownWidth, nameWidth) || undefined }]}
    >
      <BlurView tint="dark" intensity={40} style={{ ...blur, paddingTop: schoolNameDimensions?.height ?? 0 }}>
        <NovariText type="body" size="sm" weight="medium" color={white} style={styles.kind}>
          4-year college
        </NovariText>
        <View style={styles.place}>
          {!!place && (
            <NovariText type="body" size="sm" weight="bold" color={white}>
              {place}
            </NovariText>
          )}
          {!!CMPS_SETTING && (
            <NovariText type="body" size="sm" weight="bold" color={white}>
              {schoolUtils.getCampusSettings(CMPS_SETTING, true)}
            </NovariText>
          )}
        </View>
        <WeatherLine color={white} />
      </BlurView>
    </View>
  );
}

// plain: the blur knows no theme's styles in a browser
const blur = { paddingLeft: 10, paddingRight: 15, paddingBottom: 4 };

const styles = StyleSheet.create(({ radius }) => ({
  panel: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginLeft: -10,
    overflow: 'hidden',
    borderTopRightRadius: radius.lg,
    borderBottomRightRadius: radius.lg,
  },
  kind: { paddingTop: 2 },
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 11, marginBottom: 4 },
}));
