import { createHash } from 'node:crypto';
import { md5 } from './md5';

test('gives the digest of every length around a block, and of letters of several bytes', () => {
  const texts = [...Array(130).keys()].map((length) => 'a'.repeat(length));
  for (const text of [...texts, 'Crème brûlée 繁體中文 🍜']) {
    expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
  }
});
