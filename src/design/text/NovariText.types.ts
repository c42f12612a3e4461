/** The looks of a text: each type has its own sizes and weights. */
export type NovariTextVariant =
  | {
      type: 'body';
      size?: 'sm' | 'smmd' | 'md' | 'lg' | 'xl';
      weight?: 'regular' | 'medium' | 'bold';
      underline?: boolean;
    }
  | {
      type: 'display';
      size?: 'xs' | 'sm' | 'md' | 'mdlg' | 'lg' | 'xl';
      weight?: 'light' | 'regular' | 'medium' | 'bold';
      underline?: boolean;
    }
  | { type: 'label'; size?: 'xs' | 'sm' | 'md' | 'lg'; weight?: 'medium' | 'bold'; underline?: boolean };
