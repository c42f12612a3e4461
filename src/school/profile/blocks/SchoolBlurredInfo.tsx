import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NamePanel } from '@/design/detail/NamePanel';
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
  const place = [CITY, STATE_CODE].filter(Boolean).join(', ');
  return (
    <NamePanel nameSize={schoolNameDimensions}>
      <NovariText type="body" size="sm" weight="medium" color={white}>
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
    </NamePanel>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 11, marginBottom: 4 },
});
