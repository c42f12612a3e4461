/** What every entry of the content service has. `draft` entries are seen only by those who ask for drafts. */
export type Entry = { id: number; documentId: string; draft?: boolean; [field: string]: unknown };

/** An empty relation: a list of fields needs to know that a relation belongs here. */
export const none = Object.freeze({ documentId: null });

const written = '2026-09-01T09:00:00.000Z';

export const entry = <Fields extends object>(id: number, documentId: string, fields: Fields) => ({
  id,
  documentId,
  createdAt: written,
  updatedAt: written,
  publishedAt: written,
  ...fields,
});

type Audience = {
  logic: 'AND' | 'OR' | 'NOT_ANY';
  years?: number[];
  academics?: string[];
  financialNeeds?: string[];
  regions?: string[];
  criteria?: string[];
  settings?: string[];
  states?: string[];
};

/** Whom a banner, a bulletin or a check-in is meant for, by the answers of the questionnaire. */
export function segments(audience: Audience) {
  const list = (field: string, values: string[] = []) =>
    values.map((value, index) => ({ id: index + 1, documentId: `${field}-${value}`, [field]: value }));
  return {
    id: 1,
    segment_logic: audience.logic,
    graduation_year: audience.years?.join(';') ?? null,
    segments_academics_lists: list('academic', audience.academics),
    segments_financial_lists: list('financial_need', audience.financialNeeds),
    segments_regional_lists: list('region', audience.regions),
    segments_search_lists: list('search_criteria', audience.criteria),
    segments_settings_lists: list('setting_preference', audience.settings),
    segments_states_lists: list('state_code', audience.states),
    segments_gender_lists: [],
    segments_race_lists: [],
    segments_ethnicity_lists: [],
  };
}

export const cohort = (id: number, name: string, audience: Audience) =>
  entry(id, `cohort-${id}`, { name, description: name, segments: segments(audience) });
