import { globSync, mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Measure } from '../tools/figures.ts';
import { bundleForPhone, PHONES } from '../tools/phones.ts';

const measure: Measure = () =>
  Promise.all(
    PHONES.map(async (phone) => {
      const folder = mkdtempSync(join(tmpdir(), 'bundle-'));
      try {
        const { code, output } = await bundleForPhone(phone, folder);
        if (code !== 0) throw new Error(output);
        const files = globSync('**/*.hbc', { cwd: folder }).map(
          (file) => statSync(join(folder, file)).size,
        );
        const value = files.reduce((total, size) => total + size, 0) / 1_000_000;
        return { name: `Bundle for ${phone}`, value, unit: 'MB' };
      } finally {
        rmSync(folder, { recursive: true });
      }
    }),
  );

export default measure;
