/**
 * Picks the entries of a list that a request asks for: drafts and filters first, then the order,
 * then one page. For filters, matches walks down the conditions and the entry's value together
 * until it meets an operator or a plain value to compare. The list passed in keeps its order,
 * since the sort runs on the filtered copy.
 */
type Fields = Record<string, unknown>;

export type Selection = {
  filters?: unknown;
  sort?: string | string[];
  pagination?: { page?: string | number; pageSize?: string | number };
  /** "draft" in any letters: also what isn't published yet. */
  status?: string;
};

/** Filters, sorts and pages a list, as the content service does for REST and GraphQL alike. */
export function selectEntries<Entry extends Fields>(list: Entry[], { filters, sort, pagination, status }: Selection) {
  const wantsDrafts = status?.toUpperCase() === 'DRAFT';
  const found = list.filter(
    (entry) => (wantsDrafts || !entry.draft) && (filters === undefined || matches(entry, filters)),
  );
  // One text and a list of them are treated alike. 'size:desc' becomes ['size', 'desc'], and a
  // later order counts only where the earlier ones tie.
  const orders = [sort ?? []].flat().map((order) => order.split(':'));
  found.sort((one, other) => {
    for (const [field = '', direction] of orders) {
      const difference = compare(one[field], other[field]);
      if (difference !== 0) return direction === 'desc' ? -difference : difference;
    }
    return 0;
  });

  // A missing, unreadable or zero page falls back to the first, and a page size to 25.
  const page = Number(pagination?.page) || 1;
  const pageSize = Number(pagination?.pageSize) || 25;
  return {
    entries: found.slice((page - 1) * pageSize, page * pageSize),
    pagination: { page, pageSize, pageCount: Math.ceil(found.length / pageSize), total: found.length },
  };
}

const operators: Record<string, (value: unknown, wanted: unknown) => boolean> = {
  eq: (value, wanted) => isSame(value, wanted),
  ne: (value, wanted) => !isSame(value, wanted),
  in: (value, wanted) => Object.values(wanted as object).some((one) => isSame(value, one)),
  lte: (value, wanted) => compare(value, wanted) <= 0,
  gte: (value, wanted) => compare(value, wanted) >= 0,
  containsi: (value, wanted) => String(value).toLowerCase().includes(String(wanted).toLowerCase()),
};

function matches(value: unknown, wanted: unknown): boolean {
  if (wanted === null || typeof wanted !== 'object') return isSame(value, wanted);
  return Object.entries(wanted).every(([name, condition]) => {
    // Both $eq and eq work. A name that is no operator is a field to step into: { icon: { url:
    // '/hat.png' } } compares the icon's url.
    const operator = operators[name.replace('$', '')];
    return operator ? operator(value, condition) : matches((value as Fields | null)?.[name], condition);
  });
}

// an address holds texts only: "true" asks for true
const isSame = (value: unknown, wanted: unknown) =>
  wanted === null || wanted === undefined ? (value ?? null) === null : String(value) === String(wanted);

const compare = (one: unknown, other: unknown) =>
  typeof one === 'number' && typeof other === 'number' ? one - other : String(one).localeCompare(String(other), 'en');
