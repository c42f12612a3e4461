/*
 * Describes the content of a game in which each challenge has clues, answer options and feedback;
 * `AnyGame` tells it from the others by `source_type`. A score band must have a `media` key,
 * though it may be null, while the video, feedback image and timing may be left out altogether.
 */
import { z } from 'zod';
import { createNovariGameSchema } from './createNovariGameSchema';
import { StrapiImageSchema, scoreBandFields, sponsoredGameFields } from './sharedGameSchemas';

export const CrackTheCodeGameSchema = createNovariGameSchema(
  'game_crack_the_code',
  z.object({
    ...sponsoredGameFields,
    publishedAt: z.string().nullish(),
    scoring: z.array(
      z.object({ ...scoreBandFields, media: StrapiImageSchema.nullable(), youtube_video_url: z.url().nullish() }),
    ),
    challenges: z.array(
      z.object({
        id: z.number(),
        item_title: z.string(),
        question: z.string(),
        clues: z.array(z.object({ id: z.number(), text: z.string() })),
        options: z.array(z.object({ id: z.number(), text: z.string(), is_correct: z.boolean() })),
        feedback_text: z.string(),
        feedback_image: StrapiImageSchema.nullish(),
      }),
    ),
    /** Seconds. */
    timing_settings: z
      .object({ id: z.number(), clue_interval: z.number(), timer_duration: z.number(), penalty_seconds: z.number() })
      .nullish(),
  }),
);
