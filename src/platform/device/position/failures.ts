/** The codes are those of browsers. Callers know a switched-off location by its message. */
const FAILURES = {
  refused: [1, 'Location permission not granted.'],
  off: [2, 'Location services disabled.'],
  unknown: [2, 'Unable to retrieve location.'],
  late: [3, 'Location request timed out.'],
} as const;

export class PositionFailure extends Error {
  readonly code: number;

  constructor(reason: keyof typeof FAILURES) {
    const [code, message] = FAILURES[reason];
    super(message);
    this.name = 'PositionFailure';
    this.code = code;
  }
}

/** The answer, unless it takes longer than this. */
export function within<Answer>(timeoutMs: number, answer: Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new PositionFailure('late')), timeoutMs);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
