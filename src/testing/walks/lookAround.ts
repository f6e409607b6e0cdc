import type { World } from './world';

export async function searchAt(world: World, postcode: string) {
  await world.type(/postcode/i, postcode);
  await world.wait(1000);
  await world.tap(new RegExp(`^(${postcode}.*|SEARCH)$`));
}

/** Somebody finds the takeaways around him; a takeaway's own app or site begins with that one. */
export async function lookAround(world: World) {
  await world.wait(3000);
  await world.tap(/^Accept$/);
  await world.tap(/^Enter postcode manually$/);
  await searchAt(world, 'YO1 7HH');
  await world.wait(2000);
  world.app.banners.length = 0;
}
