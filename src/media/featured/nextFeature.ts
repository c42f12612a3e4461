/** The featured item after this one in a list such as "2,4,6"; none after the last one or without a list. */
export function nextFeature(allFeatureIds: string | undefined, featureId: string): string | undefined {
  const ids = allFeatureIds ? allFeatureIds.split(',').map(Number) : [];
  const place = ids.indexOf(Number(featureId));
  return place >= 0 && place + 1 < ids.length ? String(ids[place + 1]) : undefined;
}
