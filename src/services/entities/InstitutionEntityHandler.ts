import { AbstractEntityHandler } from './AbstractEntityHandler';
import type { EmergingPathwayPayload } from './EmergingPathwayPayload';
import type { EntityRow } from './EntityRow';

export class InstitutionEntityHandler extends AbstractEntityHandler {
  /** The provider's record, or false when screens couldn't show it: they rely on media and at least one programme. */
  validatePayload(row: EntityRow): EmergingPathwayPayload | false {
    if (row.entity_type !== 'institution' || !row.provider_id) return false;
    const provider = this.safeParseJSON<Partial<EmergingPathwayPayload>>(row.payload);
    return provider?.media_gallery?.media && provider.programs?.length ? (provider as EmergingPathwayPayload) : false;
  }

  processPayload(row: EntityRow): EmergingPathwayPayload | null {
    const provider = this.validatePayload(row);
    if (provider) return provider;
    console.error(`Error parsing data for ${row.entity_id}`);
    return null;
  }
}
