import type { Context } from 'hono';

/** What `error.code` says to the app; these decide whether it signs out, refreshes or asks again. */
export const CODE = {
  BAD_REQUEST: 400,
  NOT_FOUND: 404,
  UNPROCESSABLE: 422,
  UNKNOWN_CLIENT: 4011,
  TOKEN_EXPIRED: 4012,
  NOT_REGISTERED: 4013,
  PARAMETER_MISSING: 4014,
  BANNED: 4016,
} as const;

/** Thrown anywhere below an endpoint; the service turns it into its answer. */
export class Refusal extends Error {
  readonly status: number;
  readonly code: number;

  constructor(status: number, code: number, message: string) {
    super(message);
    this.status = status;
    this.code = code;
  }
}

/** A refusal that names the fields it is about. */
export class FieldRefusal extends Error {
  readonly errors: Readonly<Record<string, readonly string[]>>;

  constructor(errors: Readonly<Record<string, readonly string[]>>) {
    super(Object.values(errors).flat().join(' '));
    this.errors = errors;
  }
}

export const notFound = (message: string) => new Refusal(404, CODE.NOT_FOUND, message);

export const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { 'content-type': 'application/json; charset=utf-8' },
  });

export function refused(failure: Error): Response {
  if (failure instanceof FieldRefusal) {
    return json({ outcome: 'failure', errors: failure.errors }, CODE.UNPROCESSABLE);
  }
  if (failure instanceof Refusal) {
    const { status, code, message } = failure;
    return json({ outcome: 'failure', error: { code, message } }, status);
  }
  throw failure;
}

export type Body = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The fields that were sent, as JSON or as a form; an empty record when there are none. */
export async function bodyOf(context: Context): Promise<Body> {
  const text = await context.req.text();
  if (!text) return {};
  if (context.req.header('content-type')?.includes('x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(text));
  }
  try {
    const body: unknown = JSON.parse(text);
    if (isRecord(body)) return body;
  } catch {
    // Answered below, as any other unreadable body.
  }
  throw new Refusal(400, CODE.BAD_REQUEST, 'The request could not be read.');
}

/** A number or a text, as text; empty for anything else. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/** The named fields as texts, or a refusal that lists the missing ones. */
export function required<Name extends string>(body: Body, ...names: Name[]): Record<Name, string> {
  const fields = names.map((name) => [name, textOf(body[name])] as const);
  const missing = fields.filter(([, value]) => !value).map(([name]) => name);
  if (missing.length) {
    const errors = missing.map((name) => [
      name,
      [`The ${name.replaceAll('_', ' ')} field is required.`],
    ]);
    throw new FieldRefusal(Object.fromEntries(errors));
  }
  return Object.fromEntries(fields) as Record<Name, string>;
}
