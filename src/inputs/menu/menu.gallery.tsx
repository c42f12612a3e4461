/*
 * Shows the menu with a badge as its trigger. The badge repeats the chosen label, or a prompt
 * until something is chosen.
 */
import { useState } from 'react';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { type MenuItem, PopupMenu } from './PopupMenu';

const items = ['Small', 'Medium', 'Large'].map((label) => ({ key: label, label }));

function Gallery() {
  const [chosen, setChosen] = useState<MenuItem>();
  return (
    <PopupMenu aria-label="Size" items={items} onSelect={setChosen}>
      <BadgeV2 size="md" color="purple" label={chosen?.label ?? 'Choose a size'} />
    </PopupMenu>
  );
}

export default { title: 'Pop-up menu', Gallery };
