import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { convertGPA } from './convertGPA';
import { getReadableTextColor } from './getReadableTextColor';

type Setting = { text: string; emoji: string; icon: number };

const town: Setting = { text: 'Town', emoji: '🏫', icon: ThiingsIndex.townSquare };
/** By the codes of a school's `CMPS_SETTING`. */
const campusSettings = new Map<string, Setting>([
  ['small', town],
  ['subrb', { text: 'Suburban', emoji: '🏘', icon: ThiingsIndex.home }],
  ['urban', { text: 'Urban', emoji: '🏙', icon: ThiingsIndex.city }],
  ['rural', { text: 'Rural', emoji: '🛣', icon: ThiingsIndex.farm }],
]);
const findSetting = (code: string) => campusSettings.get(code.toLowerCase());

/** How screens write what a school's record holds. */
export const schoolUtils = {
  /** 12,325 → "12,350": a number that is easy to keep in mind. */
  parseStudentNumber: (count: number) => (Math.round(count / 50) * 50).toLocaleString(),
  /** An unknown code comes back as it is. */
  getCampusSettings(code: string, withEmoji = false): string {
    const setting = findSetting(code);
    if (!setting) return code;
    return withEmoji ? `${setting.emoji} ${setting.text}` : setting.text;
  },
  getCampusSettingEmoji: (code: string) => findSetting(code)?.emoji ?? '',
  getCampusSettingsIcon(code: string): { text: string; icon: number } {
    const { text, icon } = findSetting(code) ?? town;
    return { text, icon };
  },
  convertGPA,
  getReadableTextColor,
};
