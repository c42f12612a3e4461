/*
 * Describes the content of a game of statements, each with its own points and a text for a correct
 * and an incorrect choice. Images are required here for score bands and statements alike, so a
 * single null image makes the game fail the check.
 */
import { z } from 'zod';
import { createNovariGameSchema } from './createNovariGameSchema';
import { StrapiImageSchema, scoreBandFields, sponsoredGameFields } from './sharedGameSchemas';

export const FactOrFictionGameSchema = createNovariGameSchema(
  'game_fact_or_fiction',
  z.object({
    ...sponsoredGameFields,
    publishedAt: z.string(),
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
