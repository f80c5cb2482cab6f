/*
 * Produces the app's font files and smaller WOFF2 subsets of them for the web. Montserrat is
 * copied byte for byte, while two Barlow Condensed files are split into tables, given new line
 * metrics and names, and put together again as Dazo. The folders are touched only after the last
 * subset is done, so a failure before that leaves both as they were.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import subsetFont from 'subset-font';

import { report, settle } from './results';

const PACKAGES = 'node_modules/@expo-google-fonts';
const TARGET = 'src/assets/fonts';

/**
 * `data` is a copy without padding, so a table can be edited in place or exchanged for one of
 * another length without touching the font it came from.
 */
interface Table {
  tag: string;
  data: Buffer;
}

function readTables(font: Buffer): Table[] {
  return Array.from({ length: font.readUInt16BE(4) }, (_, i) => {
    // The directory starts after a 12-byte header and has 16 bytes per table, so the third entry
    // (i = 2) lies at 12 + 32 = 44.
    const entry = 12 + i * 16;
    const start = font.readUInt32BE(entry + 8);
    return {
      tag: font.toString('latin1', entry, entry + 4),
      data: Buffer.from(font.subarray(start, start + font.readUInt32BE(entry + 12))),
    };
  });
}

/**
 * Fills up with zeros to a multiple of four: 5 bytes get 3 more, and 8 get none thanks to the
 * outer remainder.
 */
const padded = (data: Buffer) => Buffer.concat([data, Buffer.alloc((4 - (data.length % 4)) % 4)]);

function checksum(data: Buffer) {
  let sum = 0;
  // Reads whole 32-bit words, so the length must be a multiple of four or the last read throws.
  // `>>> 0` wraps the sum: 0xffffffff + 2 becomes 1.
  for (let i = 0; i < data.length; i += 4) sum = (sum + data.readUInt32BE(i)) >>> 0;
  return sum;
}

function writeFont(header: Buffer, tables: Table[]): Buffer {
  const directory = Buffer.alloc(12 + tables.length * 16);
  // The header, with its table count, is taken over as it is, so `tables` must have as many
  // entries as the source font.
  header.copy(directory, 0, 0, 12);
  let start = directory.length;
  tables.forEach(({ tag, data }, i) => {
    const entry = 12 + i * 16;
    directory.write(tag, entry, 'latin1');
    directory.writeUInt32BE(checksum(padded(data)), entry + 4);
    directory.writeUInt32BE(start, entry + 8);
    directory.writeUInt32BE(data.length, entry + 12);
    start += padded(data).length;
  });
  return Buffer.concat([directory, ...tables.map(({ data }) => padded(data))]);
}

/** Replaces the texts of the given name ids; copyright and licence entries stay. */
function renamed(table: Buffer, names: Record<number, string>): Buffer {
  const count = table.readUInt16BE(2);
  const texts = table.readUInt16BE(4);
  const head = Buffer.from(table.subarray(0, 6 + count * 12));
  const strings: Buffer[] = [];
  let offset = 0;
  for (let i = 0; i < count; i++) {
    const entry = 6 + i * 12;
    const name = names[head.readUInt16BE(entry + 6)];
    const old = texts + head.readUInt16BE(entry + 10);
    // Platform 1 (Macintosh) has one byte per character here; the others take big-endian UTF-16,
    // hence the byte swap after Node's little-endian encoding.
    const wide = head.readUInt16BE(entry) !== 1;
    const text =
      name === undefined
        ? table.subarray(old, old + head.readUInt16BE(entry + 8))
        : wide
          ? Buffer.from(name, 'utf16le').swap16()
          : Buffer.from(name, 'latin1');
    head.writeUInt16BE(text.length, entry + 8);
    head.writeUInt16BE(offset, entry + 10);
    strings.push(text);
    offset += text.length;
  }
  // The texts now follow the records directly, wherever they began before. Reading the old ones
  // needs the former start, which is why `texts` comes from `table`.
  head.writeUInt16BE(head.length, 4);
  return Buffer.concat([head, ...strings]);
}

/** The theme moves titles down by a few points; these line metrics make them stand centred then. */
function patchedDazo(source: string, style: string): Buffer {
  const font = readFileSync(join(PACKAGES, 'barlow-condensed', source));
  const tables = readTables(font);
  const table = (tag: string) => tables.find((found) => found.tag === tag)!;

  const lines = [825, -375, 0];
  lines.forEach((value, i) => table('hhea').data.writeInt16BE(value, 4 + i * 2));
  const os2 = table('OS/2').data;
  lines.forEach((value, i) => os2.writeInt16BE(value, 68 + i * 2));
  os2.writeUInt16BE(825, 74);
  // The Windows descent is counted downwards as a positive number, so -375 becomes 375.
  os2.writeUInt16BE(375, 76);
  // Bit 7 of fsSelection asks layout engines to use the typographic metrics written at 68 to 72
  // rather than the Windows ones.
  os2.writeUInt16BE(os2.readUInt16BE(62) | (1 << 7), 62);
  const name = table('name');
  // Ids 16 and 17 name the typographic family; they would hide ids 1 and 2.
  const names = {
    1: 'Dazo',
    2: style,
    4: `Dazo ${style}`,
    6: `Dazo-${style.replace(' ', '')}`,
    16: 'Dazo',
    17: style,
  };
  name.data = renamed(name.data, names);

  const head = table('head').data;
  head.writeUInt32BE(0, 8);
  head.writeUInt32BE((0xb1b0afba - checksum(writeFont(font, tables))) >>> 0, 8);
  return writeFont(font, tables);
}

const montserrat = ['400Regular', '500Medium', '600SemiBold', '700Bold'].map((name) => {
  const source = join(PACKAGES, 'montserrat', name, `Montserrat_${name}.ttf`);
  return [`Montserrat-${name.slice(3)}.ttf`, readFileSync(source)] as const;
});
const fonts = new Map([
  ...montserrat,
  ['Dazo-Bold.ttf', patchedDazo('700Bold/BarlowCondensed_700Bold.ttf', 'Bold')],
  [
    'Dazo-BoldItalic.ttf',
    patchedDazo('700Bold_Italic/BarlowCondensed_700Bold_Italic.ttf', 'Bold Italic'),
  ],
]);
const licences = new Map([
  ['Montserrat-LICENSE.txt', readFileSync(join(PACKAGES, 'montserrat/LICENSE_FONT'))],
  ['Dazo-LICENSE.txt', readFileSync(join(PACKAGES, 'barlow-condensed/LICENSE_FONT'))],
]);

/** Browsers fetch the fonts before the first text, so theirs hold only Latin letters and signs. */
async function webFonts() {
  const range = (from: number, to: number) =>
    String.fromCodePoint(...Array.from({ length: to - from + 1 }, (_, i) => from + i));
  const letters = range(0x20, 0x7e) + range(0xa0, 0x17f) + '–—‘’“”•…€™−×≤≥←→';
  const files = new Map<string, Buffer>();
  for (const [file, font] of fonts) {
    const subset = await subsetFont(font, letters, { targetFormat: 'woff2' });
    files.set(file.replace('.ttf', '.woff2'), subset);
  }
  return files;
}

webFonts().then((files) =>
  report('fonts', [
    ...settle(TARGET, new Map([...fonts, ...licences]), /\.(ttf|txt)$/),
    ...settle('public/fonts', files, /\.woff2$/),
  ]),
);
