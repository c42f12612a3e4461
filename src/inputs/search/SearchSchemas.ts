import { z } from 'zod';

const text = z.string();
const texts = z.array(text);

export const SearchFiltersSchema = z.object({
  /** Least and greatest number of students. */
  college_size: z.tuple([z.number(), z.number()]).optional(),
  /** Postal codes of US states. */
  states: texts.optional(),
  /** Acceptance rate in percent. */
  selectivity: z.number().optional(),
  campus_setting: texts.optional(),
  /** "1" public, "2" private. */
  control: z.enum(['1', '2']).optional(),
  /** Close to home. */
  proximity: z.boolean().default(false),
});

export const SearchRequestSchema = z.object({
  search: text.min(1, 'Search term is required'),
  search_types: z.array(z.enum(['schools', 'providers', 'majors', 'careers'])).default(['schools']),
  filters: SearchFiltersSchema.optional(),
  searchLocation: z.object({ lat: z.number(), lon: z.number() }).optional(),
});

const institution = z.object({
  id: text,
  /** A school's number as text, or the id of a programme provider. */
  entity_id: text,
  entity_type: z.enum(['school', 'institution']),
  isSaved: z.boolean().optional(),
  images: texts.optional(),
  name: text,
  vector_distance: z.number().optional(),
  geo_distance: z.number().optional(),
  city: text.optional(),
  state_code: text.optional(),
  control: text.optional(),
  acceptance_rate: z.number().optional(),
  school_website_url: text.optional(),
  student_count: z.number().optional(),
  campus_setting: text.optional(),
  selectivity: z.number().optional(),
  majors: texts.optional(),
  careers: texts.optional(),
});

/** What majors and careers have in common. */
const prompt = z.object({
  id: z.number(),
  prompt_id: z.number(),
  prompt_text: text,
  primary_category: text.optional(),
  tiko_hint: text.optional(),
  image: text,
  reaction: text.optional(),
  lesson_id: text.optional(),
});

const major = prompt.extend({ type: z.literal('major'), commonCareers: texts });
const career = prompt.extend({
  type: z.literal('career'),
  /** A level from one to five. */
  startingSalary: z.number(),
  /** Such as "high growth". */
  jobMarket: text,
});

export const SearchResponseSchema = z.object({
  cached: z.boolean(),
  fromFallback: z.boolean(),
  search_term: text,
  data: z.object({ institutions: z.array(institution), majors: z.array(major), careers: z.array(career) }),
});

export const SearchSchemas = { SearchRequestSchema, SearchFiltersSchema, SearchResponseSchema };

/** As a caller writes it: what has a default may be left out. */
export type SearchRequest = z.input<typeof SearchRequestSchema>;
export type SearchFilters = z.input<typeof SearchFiltersSchema>;
export type SearchResponse = z.output<typeof SearchResponseSchema> & {
  /** No answer came. */
  hasFailed?: boolean;
};
export type SearchInstitutionResult = z.output<typeof institution>;
export type SearchMajorResult = z.output<typeof major>;
export type SearchCareerResult = z.output<typeof career>;
