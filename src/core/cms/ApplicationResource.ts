import type { CmsEntry, CmsMedia } from './CmsEntry';

/** A guide or template that helps with applications. */
export type ApplicationResource = CmsEntry<{
  title: string | null;
  description: string | null;
  tag: string | null;
  platform: string | null;
  thumbnail?: CmsMedia | null;
  resource?: CmsMedia | null;
}>;
