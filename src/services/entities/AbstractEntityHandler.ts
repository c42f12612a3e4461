import { Utils } from '@/core/utils/Utils';

export abstract class AbstractEntityHandler {
  /** The value of a JSON text; what is read already comes back as it is. */
  safeParseJSON<Value>(value: unknown, fallback: Value | null = null): Value | null {
    return Utils.safeParseJSON<Value>(value, fallback);
  }
}
