/*
 * Makes up weather by calculation alone. weatherAt seeds Random with the rounded place and the UTC
 * day, so that the draws hang on these, and weatherEmoji finds the picture for the icon code it
 * returns.
 */
import { Random } from '../demo/Random.ts';

type Kind = { main: string; icon: string; emoji: string; warmth: number };

const kinds: Kind[] = [
  { main: 'Clear', icon: '01d', emoji: '2600-fe0f', warmth: 6 },
  { main: 'Clouds', icon: '03d', emoji: '26c5', warmth: 0 },
  { main: 'Clouds', icon: '04d', emoji: '2601-fe0f', warmth: -3 },
  { main: 'Rain', icon: '10d', emoji: '1f327-fe0f', warmth: -5 },
  { main: 'Thunderstorm', icon: '11d', emoji: '26c8-fe0f', warmth: 2 },
];
/**
 * Kept out of kinds, so it is never drawn but only replaces rain or thunder in the cold.
 */
const snow: Kind = { main: 'Snow', icon: '13d', emoji: '1f328-fe0f', warmth: -4 };

/** Believable weather for a place and a day, in degrees Fahrenheit: warm in the south and in July. */
export function weatherAt(latitude: number, longitude: number, now: Date) {
  const random = new Random(`${latitude.toFixed(1)} ${longitude.toFixed(1)} ${now.toISOString().slice(0, 10)}`);
  const season = -Math.cos(((now.getUTCMonth() + 0.5) / 12) * 2 * Math.PI) * Math.sign(latitude || 1);
  // At latitude 40 the base is 54 and the swing 24: about 77 in July and 31 in January, before the
  // kind and the draw shift it.
  const average = 88 - Math.abs(latitude) * 0.85 + season * Math.min(26, Math.abs(latitude) * 0.6);
  const kind = random.pick(kinds);
  const temp = average + kind.warmth + random.between(-6, 6);
  const { main, icon } = temp < 33 && /Rain|Thunder/.test(kind.main) ? snow : kind;
  return {
    coord: { lat: latitude, lon: longitude },
    weather: [{ id: 800, main, description: main.toLowerCase(), icon }],
    main: { temp: Math.round(temp * 100) / 100, feels_like: Math.round(temp), humidity: random.between(30, 85) },
  };
}

/** The illustration for an icon code such as "10d". */
export const weatherEmoji = (icon: string) => [...kinds, snow].find((kind) => kind.icon === icon)?.emoji;
