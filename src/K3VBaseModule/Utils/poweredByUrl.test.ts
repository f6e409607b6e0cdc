import { type Build, loadBuild } from '#/testing/loadBuild';

it.each<[Build['flavour'], string | undefined, string]>([
  ['market', undefined, 'https://yumvia.uk.test/st-ives/smash-yard/ordernow'],
  ['market', 'reseller.test', 'https://yumvia.uk.test/st-ives/smash-yard/ordernow'],
  ['customer', 'reseller.test', 'https://reseller.test/st-ives/smash-yard/ordernow'],
])('in the %s app a takeaway of %s orders at %s', async (flavour, reseller, address) => {
  loadBuild({ flavour });
  const { poweredByUrl } = await import('./poweredByUrl');
  expect(poweredByUrl(1, 'St Ives', 'Smash Yard', reseller)).toBe(address);
  expect(poweredByUrl(1, '', 'Smash Yard', reseller)).toBe('');
  expect(poweredByUrl(99, 'St Ives', 'Smash Yard')).toBe('');
});
