import { useEffect, useRef, useState } from 'react';

import { parseKalanSureTextToMinutes } from '@/services/format/dates';

const MINUTE_MS = 60_000;

const minutesSince = (start: number) => Math.max(0, Math.floor((Date.now() - start) / MINUTE_MS));

/** The whole minutes since `subject` last changed. The clock counts them, for timers stand still while a device sleeps. */
export function useElapsedMinutes(subject: unknown) {
  const [counted, setCounted] = useState({ subject, minutes: 0 });
  const start = useRef(0);

  useEffect(() => {
    start.current = Date.now();
    let timer = setTimeout(tick, MINUTE_MS);
    function tick() {
      setCounted({ subject, minutes: minutesSince(start.current) });
      timer = setTimeout(tick, MINUTE_MS - ((Date.now() - start.current) % MINUTE_MS));
    }
    return () => clearTimeout(timer);
  }, [subject]);

  function recount() {
    const minutes = minutesSince(start.current);
    setCounted({ subject, minutes });
    return minutes;
  }

  return { elapsed: counted.subject === subject ? counted.minutes : 0, recount };
}

/** Counts one request's time down, from the server's words for it. */
export function useRequestTime(timeLeft?: string) {
  const total = parseKalanSureTextToMinutes(timeLeft);
  const { elapsed, recount } = useElapsedMinutes(timeLeft);

  return {
    minutes: Math.max(0, total - elapsed),
    /** Asked before sending: a sheet may have stayed open past the last minute. */
    hasTimeLeft: () => recount() < total,
  };
}

export const formatMinutes = (minutes: number) => `${Math.floor(minutes / 60)} saat ${minutes % 60} dakika`;
