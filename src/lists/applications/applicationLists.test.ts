/*
 * Checks the pure functions behind the notes and essays screens: how notes are split by age, and
 * how portals are collected from the school rows alone or from the API's answer. Rows and portals
 * carry only the fields that matter here, hence the casts.
 */
import { expect, test } from 'vitest';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import type { EssayNoteEntry } from '@/services/applications/EssayNotes';
import type { PortalEssays } from '@/services/applications/essayApi';
import { toNoteSections } from './noteSections';
import { collectPortalItems, toPortalItems } from './portalItems';

/**
 * Months count from 0, so this is 8 November 2025, 15:07. It is passed in to keep the result
 * independent of the clock.
 */
const now = new Date(2025, 10, 8, 15, 7);
const saveNote = (essay_id: number, note_saved_at: Date | null): EssayNoteEntry => ({
  prompt: 'Why?',
  schoolOrPortalName: 'River College',
  essay_type: 'supplemental',
  note: { essay_id, essay_type: 'supplemental', note: '', note_saved_at },
});

test('a note belongs to this week for seven days to the minute', () => {
  // Note 2 is exactly seven days old and still counts as this week; note 1 is a minute older and
  // doesn't. A note without a date goes to the earlier ones.
  const notes = [
    saveNote(1, new Date(2025, 10, 1, 15, 6)),
    saveNote(2, new Date(2025, 10, 1, 15, 7)),
    saveNote(3, null),
  ];
  const sections = toNoteSections(notes, now).map(({ title, data }) => [title, data.map(({ note }) => note.essay_id)]);
  expect(sections).toEqual([
    ['This week', [2]],
    ['Earlier', [1, 3]],
  ]);
  // Sections without notes are left out, so no lone titles appear.
  expect(toNoteSections([], now)).toEqual([]);
});

test('only the portals of her own schools show, with or without a network', () => {
  const portal = (portal_name: string, essay_count: number) => ({ portal_name, essay_count, application_essays: [{}] });
  const rows = [
    { nested_portal_essays: [portal('Common App', 1), portal('State Apply', 2)] },
    { nested_portal_essays: [portal('Common App', 1), portal('No Essays', 0)] },
    { nested_portal_essays: null },
  ] as unknown as ApplicationRequirementsRow[];
  // 'Common App' is in two rows with one essay each, yet `applications` stays 1: the essay is
  // shared, and only `schools` counts the rows. A portal with 0 essays drops out.
  expect(collectPortalItems(rows)).toEqual([
    { essayType: 'Common App', applications: 1, schools: 2 },
    { essayType: 'State Apply', applications: 2, schools: 1 },
  ]);
  // the API knows all portals, also those that none of her schools takes
  const portals = ['State Apply', 'Elsewhere', 'Common App', 'No Essays'].map((app, essay_count) => ({
    app,
    schools: ['River College', 'Hill University', 'Lake College'],
    essays: [{}],
    essay_count: app === 'No Essays' ? 0 : essay_count + 1,
  })) as unknown as PortalEssays['portals'];
  // Here both numbers are the API's: 'Common App' is third in the list and so gets 2 + 1 = 3
  // essays, and its three schools are counted although only two rows name it. The order is the
  // API's as well.
  expect(toPortalItems({ portals }, rows)).toEqual([
    { essayType: 'State Apply', applications: 1, schools: 3 },
    { essayType: 'Common App', applications: 3, schools: 3 },
  ]);
});
