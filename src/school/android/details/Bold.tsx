import { NovariText } from '@/design/text/NovariText';

/** A stressed term within a note. */
export function Bold({ children }: { children: string }) {
  return (
    <NovariText type="body" size="sm" weight="bold">
      {children}
    </NovariText>
  );
}
