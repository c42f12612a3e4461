/** How the student goes back and home on this phone, and how much of the screen's lower edge that takes. */
export type UseNavigationBar = () => { mode: 'gesture' | 'buttons'; height: number };
