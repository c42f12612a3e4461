/*
 * Maps an application stage to the label and the two colours that a card shows for it. The record
 * is typed by ApplicationProgress, so a stage added there doesn't compile until it has a look
 * here, while getStageLook still covers values that arrive at run time.
 */
import { lightTheme } from '@/design/theme/lightTheme';
import type { ApplicationProgress } from '@/services/applications/SavedSchoolApplicationStatus';

/**
 * Read once when the module loads, so the looks stay with the light theme.
 */
const { brand, success, warning, error } = lightTheme.colors;

type Look = { label: string; background: string; ink: string };

/** How a saved school's card shows how far its application is. */
const stageLooks: Record<ApplicationProgress, Look> = {
  'In Progress': { label: 'Application in Progress', background: brand.lightPurple, ink: brand.white },
  Applied: { label: 'Applied', background: brand.boldPurple, ink: brand.white },
  Accepted: { label: 'Accepted', background: success[500], ink: brand.white },
  Waitlisted: { label: 'Waitlisted', background: warning[700], ink: brand.white },
  Rejected: { label: 'Rejected', background: error[50], ink: error[500] },
  Attending: { label: 'Attending', background: brand.lightBlue, ink: success[700] },
};
const noStage: Look = { label: 'Set Application State', background: brand.lightBlue, ink: brand.darkPurple };

/** A stage that the app doesn't know looks like none. */
export const getStageLook = (stage: ApplicationProgress | null | undefined): Look =>
  (stage && stageLooks[stage]) || noStage;
