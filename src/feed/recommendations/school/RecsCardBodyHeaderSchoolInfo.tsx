/*
 * Turns a school's record into the props of an `InfoBox`, with the weather as its child. The
 * school's own colours count only when it is verified; otherwise the name is white and there is no
 * tint.
 */
import { lightTheme } from '@/design/theme/lightTheme';
import { schoolUtils } from '@/services/schools/schoolUtils';
import { useGetWeatherQuery } from '@/services/schools/useGetWeatherQuery';
import { InfoBox, WeatherRow } from '../parts/InfoBox';
import { useRecsCardContext } from './recsCardContext';

type Props = { isPrompt: boolean; clearTop: number; isInCorner: boolean };

export function RecsCardBodyHeaderSchoolInfo({ isPrompt, clearTop, isInCorner }: Props) {
  const { entityPayload: school } = useRecsCardContext().rec;
  const { verified, PRIMARY_HEX_CODE: primary, SECONDARY_HEX_CODE: secondary } = school;
  // A missing part drops out along with its separator: "Hilltown" and "VT" give "Hilltown, VT", a
  // town alone just "Hilltown".
  const town = [school.CITY, school.STATE_CODE].filter(Boolean).join(', ');
  const setting = schoolUtils.getCampusSettings(school.CMPS_SETTING ?? '', true);
  return (
    <InfoBox
      name={school.NAME ?? ''}
      nameColor={
        verified && primary && secondary
          ? schoolUtils.getReadableTextColor({ primary, secondary })
          : lightTheme.colors.brand.white
      }
      kind="4-year institution"
      place={[town, setting].filter(Boolean).join('  ')}
      tint={verified ? primary : null}
      clearTop={clearTop}
      isInCorner={isInCorner}
    >
      <SchoolWeather isShown={!isPrompt} />
    </InfoBox>
  );
}

/** Asked for in the feed too: the school's own page shows it. */
function SchoolWeather({ isShown }: { isShown: boolean }) {
  const { LATITUDE, LONGITUDE } = useRecsCardContext().rec.entityPayload;
  // The hook stands before the check of `isShown`, since hooks have to run on each render. A
  // missing coordinate is passed as 0.
  const { data: weather } = useGetWeatherQuery({ lat: LATITUDE || 0, lon: LONGITUDE || 0 });
  return isShown && <WeatherRow weather={weather} />;
}
