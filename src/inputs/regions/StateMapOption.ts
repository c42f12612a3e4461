/** One state as a student marks it. Lists of them are replaced, never changed in place; their order is the answer's. */
export type StateMapOption = {
  region: RegionName;
  /** The postal code, such as "MT". */
  name: string;
  selected: boolean;
};

/** The names are stored with a student's answers and compared with audience lists: they stay as they are. */
const REGIONS = {
  'Rocky Mountains': 'MT ID CO UT WY',
  'Midwest - Plains': 'MN ND IA KS MO NE SD',
  Southwest: 'AZ NM OK TX',
  Southeast: 'AR LA AL FL GA MS SC KY NC TN VA WV',
  Mideast: 'DC DE MD NJ NY PA',
  'New England': 'MA CT NH RI VT ME',
  'Midwest - Great Lakes': 'IL IN OH WI MI',
  'Far West': 'WA CA NV OR AK HI',
};

export type RegionName = keyof typeof REGIONS;

export const DEFAULT_MAP_OPTIONS: readonly StateMapOption[] = Object.entries(REGIONS).flatMap(([region, codes]) =>
  codes.split(' ').map((name) => ({ region: region as RegionName, name, selected: false })),
);
