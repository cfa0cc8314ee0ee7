import { readFileSync } from 'node:fs';

/** Reads of a font file only what a PDF needs: a letter's glyph and a glyph's width. */
export class TrueTypeFont {
  readonly file: Buffer;

  constructor(
    readonly name: string,
    path: string,
  ) {
    this.file = readFileSync(path);
  }

  glyphOf(letter: string): number {
    const code = letter.charCodeAt(0);
    const map = this.unicodeMap();
    const size = this.word(map + 6);
    for (let segment = map + 14; segment < map + 14 + size; segment += 2) {
      if (this.word(segment) < code) continue;
      const first = this.word(segment + size + 2);
      if (code < first) break;
      const offsetAt = segment + 3 * size + 2;
      const offset = this.word(offsetAt);
      const glyph = offset ? this.word(offsetAt + offset + 2 * (code - first)) : code;
      return (glyph + this.word(segment + 2 * size + 2)) % 0x10000;
    }
    return 0;
  }

  /** In thousandths of the font's size. */
  widthOf(letter: string): number {
    const lastMetric = this.word(this.table('hhea') + 34) - 1;
    const width = this.word(this.table('hmtx') + 4 * Math.min(this.glyphOf(letter), lastMetric));
    return Math.round((1000 * width) / this.word(this.table('head') + 18));
  }

  private word(at: number) {
    return this.file.readUInt16BE(at);
  }

  private table(tag: string) {
    return this.file.readUInt32BE(this.file.indexOf(tag, 12) + 8);
  }

  /** The character map of format 4, which covers every letter that we print. */
  private unicodeMap() {
    const maps = this.table('cmap');
    for (let index = 0; index < this.word(maps + 2); index++) {
      const map = maps + this.file.readUInt32BE(maps + 8 + 8 * index);
      if (this.word(map) === 4) return map;
    }
    throw new Error(`${this.name} has no Unicode map.`);
  }
}
