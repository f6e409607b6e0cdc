/** Between the tries: a tunnel ends, a connection changes. */
const PAUSES_MS = [500, 2000];
/** A connection that hangs fails by itself only after minutes. */
const PATIENCE_MS = 30_000;

async function tried<Code>(load: () => Promise<Code>): Promise<Code> {
  for (const pause of PAUSES_MS) {
    try {
      return await load();
    } catch {
      await new Promise((goOn) => setTimeout(goOn, pause));
    }
  }
  return load();
}

/** Runs an `import()`, again when it fails; the bundler forgets a failure and fetches anew. */
export function download<Code>(load: () => Promise<Code>): Promise<Code> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('A download of code hangs')), PATIENCE_MS);
    tried(load)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
