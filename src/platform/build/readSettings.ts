/*
 * Lays a deployment's JSON over the built-in settings, and the result keeps the built-in shape.
 * The text is parsed, then walked down together with the built-in tree; a wrong kind or an unknown
 * name throws an error with the path to it.
 */
import { BUILT_IN_SETTINGS } from './builtInSettings.ts';

function kindOf(value: unknown): string {
  if (Array.isArray(value)) return 'list';
  return value === null ? 'null' : typeof value;
}

const isRecord = (value: unknown): value is Record<string, unknown> => kindOf(value) === 'object';

function overlay<Value>(builtIn: Value, replacement: unknown, path: string): Value {
  // Hands back the same object, not a copy: `warnOfTestHosts` compares by identity to tell what
  // was left alone.
  if (replacement === undefined) return builtIn;
  if (kindOf(replacement) !== kindOf(builtIn))
    throw new Error(`Build key ${path} is of the wrong kind; wanted: ${kindOf(builtIn)}`);
  // Lists and plain values are replaced whole, not merged.
  if (!isRecord(builtIn) || !isRecord(replacement)) return replacement as Value;

  // The merge below goes through the built-in names only, so without this check a misspelt name
  // would be dropped in silence.
  const wrong = Object.keys(replacement).find((name) => !Object.hasOwn(builtIn, name));
  if (wrong !== undefined)
    throw new Error(
      `Build key ${path} has "${wrong}"; allowed: ${Object.keys(builtIn).join(', ')}`,
    );
  const entries = Object.entries(builtIn).map(([name, value]) => [
    name,
    overlay(value, replacement[name], `${path}.${name}`),
  ]);
  return Object.fromEntries(entries);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('Build key SETTINGS is not valid JSON');
  }
}

/** The built-in settings with those of `text` in their place, or an error that names the wrong one. */
export const readSettings = (text: string | undefined) =>
  overlay(BUILT_IN_SETTINGS, text ? parse(text) : undefined, 'SETTINGS');
