import { BlankPage } from './BlankPage';

/** The page at "/", which the app's start leaves at once. */
export function Root() {
  return <BlankPage />;
}
