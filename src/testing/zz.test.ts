import { startApp } from './startApp';
test('speed', async () => {
  const out: number[] = [];
  for (let i = 0; i < 5; i++) { const t = performance.now(); startApp(); out.push(Math.round(performance.now() - t)); }
  console.log(out.join());
});
