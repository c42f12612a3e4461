import { z } from 'zod';
import { createNovariGameSchema } from './createNovariGameSchema';
import { entryFields, GameSponsorSchema, SchoolSchema, StrapiImageSchema, scoreBandFields } from './sharedGameSchemas';

export const FactOrFictionGameSchema = createNovariGameSchema(
  'game_fact_or_fiction',
  z.object({
    ...entryFields,
    publishedAt: z.string(),
    title: z.string(),
    subtitle: z.string().nullish(),
    display_description: z.string().nullable(),
    forSchool: z.string().nullish(),
    school: SchoolSchema.nullish(),
    sponsor: GameSponsorSchema.nullish(),
    scoring: z.array(z.object({ ...scoreBandFields, media: StrapiImageSchema })),
    statements: z.array(
      z.object({
        id: z.number(),
        media: StrapiImageSchema,
        title: z.string(),
        subtitle: z.string().nullish(),
        score_points: z.number(),
        statement_is: z.boolean(),
        correct_selection_display_text: z.string(),
        incorrect_selection_display_text: z.string(),
      }),
    ),
  }),
);
