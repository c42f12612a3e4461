import { type ReactNode, useRef } from 'react';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { SchoolBottomSheetModal } from '@/school/profile/SchoolBottomSheetModal';

type Props = {
  sheetTitle: string;
  /** What the sheet tells. */
  children: ReactNode;
  card: (openSheet: () => void) => ReactNode;
};

/** A summary card whose press opens a sheet with the rest. */
export function CardWithSheet({ sheetTitle, children, card }: Props) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      {card(() => sheet.current?.present())}
      <SchoolBottomSheetModal ref={sheet} title={sheetTitle}>
        {children}
      </SchoolBottomSheetModal>
    </>
  );
}
