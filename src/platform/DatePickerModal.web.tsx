// biome-ignore-all lint/correctness/noReactNativeRawText: these are the browser's own elements
import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { addDialogStyles, isBesideDialog } from './browserDialog.web';
import { calendarMonth, startOfDay } from './calendarMonth';
import type { DatePickerModalProps } from './DatePickerModal.types';
import { useBackPress } from './useBackPress';

// not by Intl: a browser's first date format takes a slow phone up to half a second
const months = Array.from({ length: 12 }, (_, month) => dayjs(new Date(2024, month, 1)).format('MMMM'));
/**
 * Sunday comes first, so the cells of `calendarMonth` have to begin their weeks on Sunday too.
 */
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/**
 * `Calendar` is mounted anew at each opening, so it starts from the current `value` and forgets a
 * day that was chosen but cancelled.
 */
export function DatePickerModal({ visible, ...props }: DatePickerModalProps) {
  return visible ? createPortal(<Calendar {...props} />, document.body) : null;
}

function Calendar({ value, minimumDate, maximumDate, onConfirm, onCancel }: Omit<DatePickerModalProps, 'visible'>) {
  // Both limits are cut to the start of their day, so that the limiting days themselves can be
  // chosen whatever time the props carry.
  const first = minimumDate ? startOfDay(minimumDate) : new Date(1920, 0, 1);
  // Without a maximum the calendar ends with the year twenty years ahead: in 2025, on 31 December
  // 2045.
  const last = maximumDate ? startOfDay(maximumDate) : new Date(new Date().getFullYear() + 20, 11, 31);
  const limit = (date: Date) => (date < first ? first : date > last ? last : date);

  // Has to stay at the start of a day, since the grid finds the pressed button by comparing
  // timestamps. A start outside the limits moves to the nearer one: with no `value` and a maximum
  // in 2008, the calendar opens on that maximum.
  const [chosen, setChosen] = useState(() => limit(startOfDay(value ?? new Date())));
  const year = chosen.getFullYear();
  const month = chosen.getMonth();
  /** The chosen day comes along, or the year in front would not be the one that "OK" takes. */
  const show = (newYear: number, newMonth: number) => {
    // Day 0 of the following month is the last day of this one: for February 2024 it gives 29.
    const lastDay = new Date(newYear, newMonth + 1, 0).getDate();
    // Without `Math.min`, going from 31 January 2024 to February would roll over to 2 March.
    // Months outside 0 to 11 are welcome: -1 in 2024 is December 2023, which is how the arrows
    // cross a year. The limits come last, as the same day in another month may lie beyond them.
    setChosen(limit(new Date(newYear, newMonth, Math.min(chosen.getDate(), lastDay))));
  };

  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => {
    addDialogStyles();
    // Opened by `showModal` and not by the `open` attribute, which would leave the page behind it
    // usable.
    dialog.current?.showModal();
  }, []);
  useBackPress(true, onCancel);

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the dialog element itself closes with Escape
    <dialog
      ref={dialog}
      className="novari-dialog"
      aria-label="Choose a date"
      onCancel={(event) => {
        // Escape would close the element by itself while `visible` is still true; this way the
        // parent decides, and closing means unmounting.
        event.preventDefault();
        onCancel();
      }}
      onClick={(event) => {
        if (isBesideDialog(event.currentTarget, event.nativeEvent)) onCancel();
      }}
    >
      <h2 aria-live="polite">{dayjs(chosen).format('ddd, MMMM D, YYYY')}</h2>

      <div className="novari-calendar-head">
        <button
          type="button"
          aria-label="Previous month"
          disabled={new Date(year, month, 1) <= first}
          onClick={() => show(year, month - 1)}
        >
          ‹
        </button>
        <select aria-label="Month" value={month} onChange={(event) => show(year, Number(event.target.value))}>
          {months.map((name, index) => (
            <option key={name} value={index}>
              {name}
            </option>
          ))}
        </select>
        <select aria-label="Year" value={year} onChange={(event) => show(Number(event.target.value), month)}>
          {Array.from({ length: last.getFullYear() - first.getFullYear() + 1 }, (_, index) => {
            // Counts down from the last year, so the latest one heads the list.
            const option = last.getFullYear() - index;
            // With no `value` attribute the option's text is its value, which `onChange` turns
            // back into a number.
            return <option key={option}>{option}</option>;
          })}
        </select>
        <button
          type="button"
          aria-label="Next month"
          disabled={new Date(year, month + 1, 1) > last}
          onClick={() => show(year, month + 1)}
        >
          ›
        </button>
      </div>

      <div className="novari-calendar">
        {weekdays.map((name) => (
          <abbr key={name} title={name}>
            {name.slice(0, 1)}
          </abbr>
        ))}
        {calendarMonth(year, month).map((day, index) =>
          day ? (
            <button
              key={day.getDate()}
              type="button"
              aria-label={`${months[month]} ${day.getDate()}, ${year}`}
              aria-pressed={day.getTime() === chosen.getTime()}
              disabled={day < first || day > last}
              onClick={() => setChosen(day)}
            >
              {day.getDate()}
            </button>
          ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: the blanks never change places
            <span key={`blank ${index}`} />
          ),
        )}
      </div>

      <footer>
        <button type="button" onClick={onCancel}>
          Cancel
        </button>
        <button type="button" data-main="" onClick={() => onConfirm(chosen)}>
          OK
        </button>
      </footer>
    </dialog>
  );
}
