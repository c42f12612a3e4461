import { debug } from '@/core/debug/debug';
import type { ColumnDescriptor } from '@/core/sync/columnDescriptors';
import { Utils } from '@/core/utils/Utils';
import { crashReporting } from '@/platform/crashReporting';
import type { Entity } from './Entity';
import type { EntityRow } from './EntityRow';
import { InstitutionEntityHandler } from './InstitutionEntityHandler';
import { SchoolEntityHandler } from './SchoolEntityHandler';
import type { SchoolRecord } from './SchoolRecord';

/**
 * Turns rows of the local database into what lists and cards show. A row that can't be shown is left out: one damaged
 * record must not cost the student the whole list.
 */
export abstract class EntityTransformer<Row extends EntityRow, Details extends object> {
  readonly schoolHandler: SchoolEntityHandler;
  readonly institutionHandler = new InstitutionEntityHandler();

  constructor(descriptors: readonly ColumnDescriptor[]) {
    this.schoolHandler = new SchoolEntityHandler(descriptors);
  }

  /** What the row says beside the school or provider itself. */
  protected abstract getDetails(row: Row): Details;

  safeParseJSON<Value>(value: unknown, fallback: Value | null = null): Value | null {
    return Utils.safeParseJSON<Value>(value, fallback);
  }

  transformToEntity(row: Row, entityType: string | null): (Entity & Details) | null {
    try {
      const entity = entityType === 'school' ? this.readSchool(row) : this.readInstitution(row);
      return entity && { ...entity, ...this.getDetails(row) };
    } catch (error) {
      // the id only: the row also holds what the student wrote
      console.warn(`The record of ${entityType} ${row.entity_id} can't be read`);
      crashReporting.captureException(error, { extra: { entityId: row.entity_id, entityType } });
      return null;
    }
  }

  /** Schools and providers together, each by its own `entity_type`, in their order. */
  transformMixedEntities(rows: readonly Row[]): (Entity & Details)[] {
    return rows.flatMap((row) => this.transformToEntity(row, row.entity_type) ?? []);
  }

  private readSchool(row: Row): Entity | null {
    const school = this.schoolHandler.processPayload(row);
    if (!school.INUN_ID) {
      debug.transform('INUN_ID missing (schools_json not synced)', row.entity_id);
      return null;
    }
    return {
      name: school.NAME ?? '',
      short_name: school.NOVARI_NAME_SHORT ?? '',
      entityId: String(school.INUN_ID),
      entityType: 'school',
      entityPayload: school as SchoolRecord,
    };
  }

  private readInstitution(row: Row): Entity | null {
    const provider = this.institutionHandler.processPayload(row);
    return (
      provider && {
        name: provider.name ?? '',
        short_name: provider.novari_short_name ?? '',
        entityId: provider.provider_id,
        entityType: 'institution',
        entityPayload: provider,
      }
    );
  }
}
