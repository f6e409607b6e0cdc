import type { Context } from 'hono';
import * as v from 'valibot';
import { badRequest, type FieldErrors, FieldRefusal } from './answers.ts';

/** The apps write a number now as a number, now as a text. */
const looseText = v.pipe(v.union([v.string(), v.number()]), v.transform(String), v.trim());

export const text = v.pipe(looseText, v.nonEmpty());
/** What somebody wrote; a blank counts too. */
export const words = v.pipe(v.string(), v.nonEmpty());
export const optionalText = v.nullish(looseText, '');
export const number = v.pipe(text, v.transform(Number), v.finite());
export const email = v.pipe(text, v.rfcEmail());
export const pageNumber = v.optional(v.pipe(number, v.integer(), v.minValue(1)), 1);

const coordinate = v.fallback(v.optional(number), undefined);
/** The fields of a position that may be missing; `pointIn` reads them. */
export const position = { latitude: coordinate, longitude: coordinate };
export const pointIn = ({ latitude, longitude }: { latitude?: number; longitude?: number }) =>
  latitude === undefined || longitude === undefined ? undefined : ([latitude, longitude] as const);

/** One value or several, always as a list. */
export const oneOrMore = <Item extends v.GenericSchema>(item: Item) =>
  v.pipe(
    v.unknown(),
    v.transform((value) => [value].flat()),
    v.array(item),
    v.nonEmpty(),
  );

/** In the real back end's words: the apps show them, and look for some. */
function complaint({ type, input }: v.BaseIssue<unknown>, field: string) {
  const name = field.replaceAll('_', ' ');
  const isMissing = input === undefined || input === null || type === 'non_empty';
  if (isMissing) return `The ${name} field is required.`;
  if (type === 'rfc_email') return `The ${name} must be a valid email address.`;
  return `The selected ${name} is invalid.`;
}

/** For a field that is well formed and names nothing that exists. */
export const invalid = (field: string) =>
  new FieldRefusal({ [field]: [`The selected ${field.replaceAll('_', ' ')} is invalid.`] });

type Refuse = (errors: FieldErrors) => Error;

function checked<Schema extends v.GenericSchema>(
  fields: unknown,
  schema: Schema,
  refuse: Refuse = (errors) => new FieldRefusal(errors),
): v.InferOutput<Schema> {
  const { success, output, issues } = v.safeParse(schema, fields, { abortPipeEarly: true });
  if (success) return output;
  const errors = issues.map((issue) => {
    const field = v.getDotPath(issue) ?? 'request';
    return [field, [complaint(issue, field)]];
  });
  throw refuse(Object.fromEntries(errors));
}

/** The fields of a body, sent as JSON or as a form; nothing when it is neither. */
export function fieldsIn(body: string, contentType?: string | null): object | undefined {
  if (!body || contentType?.includes('x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(body));
  }
  try {
    const fields: unknown = JSON.parse(body);
    return typeof fields === 'object' && fields !== null ? fields : undefined;
  } catch {
    return undefined;
  }
}

/** The body as its schema wants it; else the call is refused, with a text for each wrong field. */
export async function bodyOf<Schema extends v.GenericSchema>(
  { req }: Context,
  schema: Schema,
  refuse?: Refuse,
) {
  const fields = fieldsIn(await req.text(), req.header('content-type'));
  if (!fields) throw badRequest('The request could not be read.');
  return checked(fields, schema, refuse);
}

/** The same for the query. */
export const queryOf = <Schema extends v.GenericSchema>({ req }: Context, schema: Schema) =>
  checked(req.query(), schema);
