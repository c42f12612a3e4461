import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import type { Weather } from '@/services/schools/weatherService';

/** By the number in the weather service's icon codes; what follows it tells day from night. */
const skies = new Map<string, { icon: ThiingsKey; label: string }>([
  ['01d', { icon: 'sun', label: 'sunny' }],
  ['01n', { icon: 'moon', label: 'clear' }],
  ['02', { icon: 'sunnyDay', label: 'cloudy' }],
  ['03', { icon: 'cumulusClouds', label: 'cloudy' }],
  ['04', { icon: 'cumulusClouds', label: 'overcast' }],
  ['09', { icon: 'rain', label: 'rainy' }],
  ['10', { icon: 'rain', label: 'rainy' }],
  ['11', { icon: 'rainstorm', label: 'stormy' }],
  ['13', { icon: 'snowflake', label: 'snowy' }],
  ['50', { icon: 'cumulusClouds', label: 'misty' }],
]);

/** The weather as a picture and two words; nothing when the service sent a sky that nobody knows. */
export function getParsedWeather(answer: Weather | null | undefined) {
  const code = answer?.weather?.[0]?.icon;
  const sky = code && /^\d\d[dn]$/.test(code) && (skies.get(code) ?? skies.get(code.slice(0, 2)));
  if (!sky || typeof answer?.main?.temp !== 'number') return undefined;
  return { icon: ThiingsIndex[sky.icon], label: sky.label, temp: Math.round(answer.main.temp) };
}
