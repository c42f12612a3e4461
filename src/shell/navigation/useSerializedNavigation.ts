/*
 * Carries a whole record between screens in one route parameter. On the way out, `to` joins the
 * parameters that the path itself needs with the serialized record; on the way in,
 * getDeserializedParams reads the record from the parameters of the current screen. The operations
 * are memoized together, so they change only with the router, the incoming string or readOwn.
 */
import { type Href, useLocalSearchParams, useRouter } from 'expo-router';
import { useMemo } from 'react';
import { useStable } from '@/core/utils/useStable';
import { readParams, readPatternParams, writeParams, writeParamsForNavigate } from './serializedParams';

type Pathname = Extract<Href, object>['pathname'];

/** Hands a record to the next screen as the route parameter "serializedParams", and reads the one that came here. */
export function useSerializedNavigation<Params extends object = Record<string, unknown>>() {
  const params = useLocalSearchParams<Record<string, string>>();
  const router = useRouter();
  const { serializedParams } = params;
  const readOwn = useStable((pathname: Pathname, record: object) =>
    readPatternParams(pathname, record as Record<string, unknown>, params),
  );

  const operations = useMemo(() => {
    // The record is written last, so a value of the same name from readOwn can't take its place.
    const to = (pathname: Pathname, record: object, serialized: string) => {
      // the types can't tell that what this very address needs has been found
      return { pathname, params: { ...readOwn(pathname, record), serializedParams: serialized } } as Href;
    };
    return {
      getDeserializedParams: () => readParams<Params>(serializedParams),
      navigateWithSerializedParams: (pathname: Pathname, record: object) =>
        router.navigate(to(pathname, record, writeParamsForNavigate(record))),
      pushWithSerializedParams: (pathname: Pathname, record: object) =>
        router.push(to(pathname, record, writeParams(record))),
      replaceWithSerializedParams: (pathname: Pathname, record: object) =>
        router.replace(to(pathname, record, writeParams(record))),
      goBack: (fallback?: Href) => {
        // With no page to go back to, the fallback opens instead; without a fallback nothing
        // happens.
        if (router.canGoBack()) router.back();
        else if (fallback) router.navigate(fallback);
      },
      goBackWithDismiss: (count: number) => {
        // The step back is asked for in addition to `count`, not as a part of it.
        router.dismiss(count);
        if (router.canGoBack()) router.back();
      },
      dismiss: (count?: number) => router.dismiss(count),
    };
  }, [router, serializedParams, readOwn]);

  return { params, router, serializedParams, ...operations };
}
