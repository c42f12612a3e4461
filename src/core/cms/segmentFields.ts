/** What a GraphQL query asks of `segments`, wherever content names its audience. */
export const segmentFields = `
  graduation_year
  segment_logic
  segments_academics_lists { academic }
  segments_financial_lists { financial_need }
  segments_regional_lists { region }
  segments_search_lists { search_criteria }
  segments_ethnicity_lists { ethnicity }
  segments_settings_lists { setting_preference }
  segments_states_lists { state_code }
  segments_gender_lists { code gender }
  segments_race_lists { code race }
`;
