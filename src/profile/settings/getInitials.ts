type Names = { first_name?: string | null; last_name?: string | null };

/** "AR"; a name that isn't known adds no letter. */
export const getInitials = ({ first_name, last_name }: Names = {}): string =>
  [first_name, last_name]
    .map((name) => [...(name?.trim() ?? '')][0] ?? '')
    .join('')
    .toUpperCase();
