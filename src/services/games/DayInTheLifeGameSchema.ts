/*
 * Describes the content of a game made of scenarios with choices, and the badges that go with it.
 * Choices and badges carry a letter under the same rule, and `AnyGame` tells this game from the
 * others by `source_type`.
 */
import { z } from 'zod';
import { createNovariGameSchema } from './createNovariGameSchema';
import { BackgroundSettingsSchema, StrapiCTASchema, StrapiImageSchema, sponsoredGameFields } from './sharedGameSchemas';

/**
 * One character at most; an empty text, null and a missing letter pass too.
 */
const letter = z.string().max(1).nullish();

/**
 * `badge` may be missing, but if it is there it needs one to six entries: an empty list fails. Its
 * video link allows '' explicitly, because `z.url()` alone would refuse it.
 */
export const DayInTheLifeGameSchema = createNovariGameSchema(
  'game_ditl',
  z.object({
    ...sponsoredGameFields,
    publishedAt: z.string().nullish(),
    ditl_type: z.string().optional(),
    background_settings: BackgroundSettingsSchema,
    scenarios: z.array(
      z.object({
        id: z.number(),
        label: z.string().optional(),
        statement: z.string(),
        choice_options: z.array(
          z.object({
            id: z.number(),
            url: z.string().nullish(),
            media: StrapiImageSchema.nullish(),
            output: z.string().optional(),
            choice_letter: letter,
            choice_display_text: z.string(),
            choice_option_selected_display_text: z.string(),
          }),
        ),
      }),
    ),
    badge: z
      .array(
        z.object({
          id: z.number(),
          letter,
          label: z.string(),
          text: z.string(),
          image: StrapiImageSchema.nullable(),
          cta: z.array(StrapiCTASchema).max(3).optional(),
          inun_id: z.number().nullish(),
          youtube_video_url: z.union([z.literal(''), z.url()]).nullish(),
        }),
      )
      .min(1)
      .max(6)
      .optional(),
  }),
);
