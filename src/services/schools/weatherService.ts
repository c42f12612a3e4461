import { createRestClient } from '@/core/http/createRestClient';
import { config } from '@/core/settings/config';

export type Coordinates = { lat: number; lon: number };

export type Weather = {
  /** The first element tells the weather: `icon` is a code such as "01d", `main` a word for students. */
  weather: { icon: string; main: string }[];
  /** In degrees Fahrenheit. */
  main: { temp: number };
};

const [, folder = '', endpoint = ''] = /^(.*)\/([^/]*)$/.exec(config.openWeatherUrl) ?? [];

/** Another company's service: the student's token must not go there. */
const client = createRestClient('weather', folder, {
  getHeaders: async () => ({}),
  isWorthRepeating: async () => false,
});

export const weatherService = {
  /** Null without coordinates: screens give 0 for one that they don't know. */
  async getWeather({ lat, lon }: Coordinates): Promise<Weather | null> {
    if (!lat || !lon) return null;
    const { data } = await client.get<Weather>(endpoint, {
      params: { appid: config.openWeatherKey, lat, lon, units: 'imperial' },
    });
    return data;
  },
};
