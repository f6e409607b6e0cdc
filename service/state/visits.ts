/** The visits to takeaways that the apps report; only their numbers are kept. */
export function createVisits() {
  let lastId = 0;
  return { begin: () => ++lastId };
}
