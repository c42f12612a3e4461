/*
 * Wraps the school reader in a React Query hook and exposes its key and loader, so that other code
 * can reach the same cache entry without rendering.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import type { CmsSchoolRecord } from './CmsSchoolRecord';
import { getStrapiGraphqlContentBySchool } from './getStrapiGraphqlContentBySchool';

type InunId = number | string;
type AdditionalData = { strapiData?: CmsSchoolRecord | null };

const getSchoolKey = (inunId: InunId) => getKey(['cms', 'school-additional-data'], inunId);

async function load(inunId: InunId): Promise<AdditionalData> {
  // The record sits inside an object, so a school without content still yields a defined result,
  // `{ strapiData: null }`.
  return { strapiData: await getStrapiGraphqlContentBySchool.orThrow(inunId) };
}

/** What the content service adds to a school: logo, majors, fast track, media gallery. */
export function useGetAdditionalData(inunId: InunId, options?: Partial<UseQueryOptions<AdditionalData>>) {
  // `options` comes last, so a caller can override even the key and the loader.
  return useQuery({ queryKey: getSchoolKey(inunId), queryFn: () => load(inunId), ...options });
}

useGetAdditionalData.getKey = getSchoolKey;
useGetAdditionalData.queryFn = load;
