import { z } from 'zod';
import { BackgroundSettingsSchema, BrandingSchema } from './sharedGameSchemas';

/** The schema of a game's row, for one kind of game: its content stands under the name of the kind. */
export function createNovariGameSchema<const Kind extends string, Content extends z.ZodType>(
  kind: Kind,
  content: Content,
) {
  return z.object({
    id: z.string().min(1),
    source_type: z.literal(kind),
    source_document_id: z.string().min(1),
    strapi_document_id: z.string().min(1),
    title: z.string().min(1),
    subtitle: z.string().nullish(),
    display_description: z.string().nullable(),
    start_game_cta_text: z.string().min(1),
    branding: BrandingSchema,
    status: z.enum(['DRAFT', 'PUBLISHED']),
    created_at: z.string().min(1),
    updated_at: z.string().min(1),
    /** The school's INUN id as text, or the provider's id. */
    entity_id: z.string().min(1),
    /** Counts the entity's games of this kind, from 0. */
    game_sequence_key: z.number(),
    game_content: z.object({ [kind]: content } as Record<Kind, Content>),
    background_settings: BackgroundSettingsSchema,
  });
}
