/** An address that was chosen from the suggestions. */
export type PlaceSelection = {
  description: string;
  /** Missing when the place has no known position. */
  lat?: number;
  lng?: number;
};
