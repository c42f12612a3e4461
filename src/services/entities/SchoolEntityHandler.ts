import type { ColumnDescriptor } from '@/core/sync/columnDescriptors';
import { SchemaAttributesHandler } from '@/core/sync/SchemaAttributesHandler';
import { AbstractEntityHandler } from './AbstractEntityHandler';
import type { SchoolRecord } from './SchoolRecord';

export class SchoolEntityHandler extends AbstractEntityHandler {
  readonly schemaHandler: SchemaAttributesHandler;

  constructor(descriptors: readonly ColumnDescriptor[]) {
    super();
    this.schemaHandler = new SchemaAttributesHandler(descriptors);
  }

  /** The typed row; without `INUN_ID` while the school's record hasn't synced. A damaged record throws. */
  processPayload(row: object): Partial<SchoolRecord> {
    return this.schemaHandler.toTypedData<Partial<SchoolRecord>>([row])[0] ?? {};
  }
}
