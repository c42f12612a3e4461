import { z } from 'zod';
import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import { helpCenter } from './helpTopics';

const PLACEHOLDER = "Tell us what's going on...";

const schema = z.object({
  title: z.string().optional(),
  subtitle: z.string().optional(),
  placeholder: z.string().default(PLACEHOLDER),
  thiingsIcon: z
    .string()
    .refine((key): key is ThiingsKey => Object.hasOwn(ThiingsIndex, key))
    .default('lifebuoy'),
});

/** What the form shows, from its address. One that doesn't fit gives the help centre's own texts. */
export function readContactTexts(params: object) {
  const { data } = schema.safeParse(params);
  return data ?? { ...helpCenter, placeholder: PLACEHOLDER, thiingsIcon: 'lifebuoy' as const };
}
