import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

export const dateUtils = {
  /** Once, before the first date is written: from then on "Do" in a pattern gives "1st", "2nd", "11th". */
  configure: (): void => {
    dayjs.extend(advancedFormat);
  },
};
