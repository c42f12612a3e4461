/*
 * Reports a gesture bar without height, as one constant object.
 */
import type { UseNavigationBar } from './navigationBar.types';

const navigationBar = { mode: 'gesture', height: 0 } as const;

export const useNavigationBar: UseNavigationBar = () => navigationBar;
