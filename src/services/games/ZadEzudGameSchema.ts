/*
 * Describes a row of the kind `zadezud`, a quiz whose choices and results both carry letters.
 * `createNovariGameSchema` wraps this content in the columns that all kinds share.
 */
import { z } from 'zod';
import { createNovariGameSchema } from './createNovariGameSchema';
import { entryFields, StrapiCTASchema, StrapiImageSchema } from './sharedGameSchemas';

/**
 * One list for choices and results, so neither can use a letter that the other doesn't know.
 * Whether each chosen letter has a result isn't checked.
 */
const letter = z.enum(['A', 'B', 'C', 'D', 'E', 'F']);

/**
 * Empty `questions` and `results` pass. `choice_media` needs a full URL, while the other images
 * take any text that isn't empty. `catch(null)` spares the quiz a bad video link only; a bad
 * letter still fails the whole game.
 */
export const ZadEzudGameSchema = createNovariGameSchema(
  'zadezud',
  z.object({
    ...entryFields,
    publishedAt: z.string().nullish(),
    title: z.string(),
    subtitle: z.string().nullish(),
    zadezud_id: z.string(),
    description: z.string(),
    sponsor: z
      .object({
        id: z.number(),
        school: z.object({ url: z.string(), name: z.string(), logo: StrapiImageSchema }).nullish(),
        institution_provider: z
          .object({ name: z.string(), logo: StrapiImageSchema.nullish(), provider_id: z.string().nullish() })
          .nullish(),
      })
      .nullish(),
    questions: z.array(
      z.object({
        id: z.number(),
        __component: z.enum(['prompt.multi2-1-prompt', 'prompt.multi4-prompt']),
        zadezud_options: z.object({ id: z.number(), title: z.string(), subtitle: z.string() }),
        choice_options: z.array(
          z.object({
            id: z.number(),
            choice_letter: letter,
            choice_display_text: z.string(),
            choice_media: StrapiImageSchema.extend({ url: z.url() }).nullish(),
          }),
        ),
      }),
    ),
    results: z.array(
      z.object({
        id: z.number(),
        letter,
        label: z.string(),
        text: z.string(),
        image: StrapiImageSchema.nullable(),
        cta: z.array(StrapiCTASchema),
        inun_id: z.number().nullish(),
        // a quiz is worth playing without its video
        youtube_video_url: z.url().nullish().catch(null),
      }),
    ),
  }),
);
