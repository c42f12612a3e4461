/** The audience of a piece of content, told by the answers that a student may have given. */
export type Segments = {
  /** "AND", "OR" or "NOT_ANY"; anything else means everybody */
  segment_logic: string | null;
  /** years separated by ";" */
  graduation_year: string | null;
  segments_academics_lists: { academic: string }[];
  segments_financial_lists: { financial_need: string }[];
  segments_regional_lists: { region: string }[];
  segments_search_lists: { search_criteria: string }[];
  segments_ethnicity_lists: { ethnicity: string }[];
  segments_settings_lists: { setting_preference: string }[];
  segments_states_lists: { state_code: string }[];
  segments_gender_lists: { code: string; gender: string }[];
  segments_race_lists: { code: string; race: string }[];
};
