const DAY = 86_400;

type LocalTime = {
  /** YYYY-MM-DD */
  date: string;
  /** 1 for Monday to 7 for Sunday. */
  weekday: number;
  /** Seconds that the wall clock shows since midnight. */
  seconds: number;
};

const formats = new Map<string, Intl.DateTimeFormat>();

function formatOf(timezone: string): Intl.DateTimeFormat {
  const format =
    formats.get(timezone) ??
    new Intl.DateTimeFormat('en-GB', {
      timeZone: timezone,
      hourCycle: 'h23',
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      second: '2-digit',
    });
  formats.set(timezone, format);
  return format;
}

/** What clock and calendar on the wall show in a time zone. */
export function localTime(ts: number, timezone: string): LocalTime {
  const parts = Object.fromEntries(
    formatOf(timezone)
      .formatToParts(ts * 1000)
      .map(({ type, value }) => [type, value]),
  );
  const date = `${parts.year}-${parts.month}-${parts.day}`;
  const weekday = new Date(`${date}T00:00:00Z`).getUTCDay() || 7;
  const [hour, minute, second] = [parts.hour, parts.minute, parts.second].map(Number);
  return { date, weekday, seconds: (hour ?? 0) * 3600 + (minute ?? 0) * 60 + (second ?? 0) };
}

/** The instant at which the wall clock shows this time, `days` after the day of `ts`. */
export function localInstant(
  ts: number,
  timezone: string,
  { days = 0, seconds = 0 }: { days?: number; seconds?: number },
): number {
  const { date } = localTime(ts, timezone);
  const shown = Date.parse(`${date}T00:00:00Z`) / 1000 + days * DAY + seconds;
  const offsetAt = (instant: number) => {
    const local = localTime(instant, timezone);
    return Date.parse(`${local.date}T00:00:00Z`) / 1000 + local.seconds - instant;
  };
  // The second look sets right what a change of the clocks between the two instants put wrong.
  return shown - offsetAt(shown - offsetAt(shown));
}

export const localDate = (ts: number, timezone: string, days = 0) =>
  localTime(localInstant(ts, timezone, { days, seconds: DAY / 2 }), timezone).date;
