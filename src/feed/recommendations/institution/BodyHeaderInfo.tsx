/*
 * Maps the provider's payload to the neutral props of InfoBox and puts the local weather below the
 * text. Much of the payload may be missing, so the values have fallbacks.
 */
import { lightTheme } from '@/design/theme/lightTheme';
import { schoolUtils } from '@/services/schools/schoolUtils';
import { useGetWeatherQuery } from '@/services/schools/useGetWeatherQuery';
import { InfoBox, WeatherRow } from '../parts/InfoBox';
import { useRecsCardContext } from './recsCardContext';
import { toStartCase } from './toStartCase';

export function BodyHeaderInfo() {
  const { name, entityPayload: provider } = useRecsCardContext().rec;
  const { PRIMARY_HEX_CODE: primary, SECONDARY_HEX_CODE: secondary } = provider.brand_identity ?? {};
  const address = provider.location?.physical_location;

  // A readable name colour is worked out only when both brand colours exist; otherwise the name is
  // white. An address gives "Austin, TX"; without one the location's type is shown, or nothing.
  return (
    <InfoBox
      name={name}
      nameColor={
        primary && secondary ? schoolUtils.getReadableTextColor({ primary, secondary }) : lightTheme.colors.brand.white
      }
      kind={toStartCase(provider.institution_type ?? '')}
      place={address ? `${address.city}, ${address.state}` : (provider.location?.type ?? '')}
      tint={primary}
    >
      <ProviderWeather />
    </InfoBox>
  );
}

function ProviderWeather() {
  const address = useRecsCardContext().rec.entityPayload.location?.physical_location;
  // Number(undefined) is NaN, which || turns into 0, so the query gets a number even without an
  // address.
  const { data: weather } = useGetWeatherQuery({
    lat: Number(address?.latitude) || 0,
    lon: Number(address?.longitude) || 0,
  });
  // Passed on unchanged, as WeatherRow treats undefined and null differently.
  return <WeatherRow weather={weather} />;
}
