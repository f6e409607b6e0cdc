const PATIENCE_MS = 60_000;

/** Tries until nothing is thrown: what a press leads to comes at its own time. */
export async function eventually<Value>(check: () => Promise<Value>): Promise<Value> {
  const end = performance.now() + PATIENCE_MS;
  for (;;) {
    try {
      return await check();
    } catch (failure) {
      if (performance.now() > end) throw failure;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }
}
