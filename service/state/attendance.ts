/** Who is at the desk looks at it every few seconds. */
const STAYS_MS = 10_000;

/** Whether somebody is at the desk, who answers by hand. */
export function createAttendance(now: () => number) {
  let lastLook = Number.NEGATIVE_INFINITY;
  return {
    look() {
      lastLook = now();
    },
    isAtDesk: () => now() - lastLook < STAYS_MS,
  };
}

export type Attendance = ReturnType<typeof createAttendance>;
