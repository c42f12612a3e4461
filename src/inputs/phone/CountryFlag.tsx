/*
 * Draws a country's flag and loads the larger set of pictures on demand. The set is kept in the
 * module, so flags that appear later start with it. Until a picture is there, the image has no
 * source.
 */
import { useEffect, useState } from 'react';
import { NovariImage } from '@/design/images/NovariImage';
import type { CountryCode } from './countries';

type Pictures = Partial<Record<CountryCode, number>>;

/** Most students are in the US. The other flags load with the first one that is needed. */
let pictures: Pictures = { US: require('./flags/us.webp') };

export function CountryFlag({ country }: { country: CountryCode }) {
  const [loaded, setLoaded] = useState(pictures);

  useEffect(() => {
    if (loaded[country]) return;
    let isShown = true;
    import('./flagPictures')
      .then(({ flagPictures }) => {
        // Kept even if this flag has gone by now; the state is set just for one still shown.
        pictures = flagPictures;
        if (isShown) setLoaded(flagPictures);
      })
      .catch((error) => console.warn('[CountryFlag] The flags could not be loaded:', error));
    return () => {
      isShown = false;
    };
  }, [country, loaded]);

  return <NovariImage source={loaded[country]} aria-hidden style={flag} />;
}

const flag = { width: 22, height: 22 };
