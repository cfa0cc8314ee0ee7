/*
 * Draws text and shapes on a single page and writes the PDF file by hand. Each drawing method
 * appends PDF operators to one list, so later shapes cover earlier ones. Text also notes which
 * letters each font has drawn, and `toBuffer` uses these to describe the fonts before it numbers
 * the objects and builds the file's index.
 */
import { deflateSync } from 'node:zlib';

import type { TrueTypeFont } from './TrueTypeFont';

export const PAGE = { width: 595, height: 842 };

export interface TextLook {
  font: TrueTypeFont;
  size: number;
  color: string;
  align?: 'left' | 'center' | 'right';
}

type Paint = { fill: string } | { stroke: string; width?: number };

const SHIFTS = { left: 0, center: 0.5, right: 1 };
/** How far along its tangent a curve reaches to draw a quarter circle. */
const KAPPA = 0.5523;

/**
 * Four digits, because the fonts are read with two-byte codes: 65 gives "0041".
 */
const hex = (value: number) => value.toString(16).padStart(4, '0');
const numbers = (...values: number[]) => values.map(value => value.toFixed(2)).join(' ');
/**
 * PDF wants each channel from 0 to 1: "#072358" gives "0.03 0.14 0.35".
 */
const rgb = (color: string) => numbers(...[1, 3, 5].map(at => parseInt(color.slice(at, at + 2), 16) / 255));

/**
 * Font widths are in thousandths of the size: a letter of 600 at size 10 takes 6 points.
 */
export const widthOf = (text: string, { font, size }: TextLook) =>
  (text.split('').reduce((sum, letter) => sum + font.widthOf(letter), 0) * size) / 1000;

/** A PDF of one A4 page. Positions are in points from its top left corner, colours are "#RRGGBB". */
export class PdfPage {
  /**
   * PDF counts y from the bottom. This matrix turns the axis over, so y = 0 lands at 842, the top
   * edge. The rest rounds line ends and joins.
   */
  private readonly commands = [`1 0 0 -1 0 ${PAGE.height} cm 1 J 1 j`];
  private readonly letters = new Map<TrueTypeFont, string>();

  /** `y` is the baseline. */
  text(text: string, x: number, y: number, look: TextLook) {
    const { font, size, color, align = 'left' } = look;
    // Right-aligned text 60 points wide at x = 500 starts at 440, centred text at 470.
    const left = x - widthOf(text, look) * SHIFTS[align];
    const glyphs = text
      .split('')
      .map(letter => hex(font.glyphOf(letter)))
      .join('');
    this.letters.set(font, (this.letters.get(font) ?? '') + text);
    // The -1 in the text matrix turns the letters upright again, since the page's axis is flipped.
    this.commands.push(
      `BT ${rgb(color)} rg /${font.name} ${size} Tf 1 0 0 -1 ${numbers(left, y)} Tm <${glyphs}> Tj ET`,
    );
  }

  rectangle(x: number, y: number, width: number, height: number, paint: Paint, radius = 0) {
    // `inset` is the distance from a corner to the curve's control points: 4.48 for a radius of
    // 10. A radius of 0 leaves square corners.
    const [right, bottom, inset] = [x + width, y + height, radius * (1 - KAPPA)];
    const outline = [
      `${numbers(x + radius, y)} m ${numbers(right - radius, y)} l`,
      `${numbers(right - inset, y, right, y + inset, right, y + radius)} c ${numbers(right, bottom - radius)} l`,
      `${numbers(right, bottom - inset, right - inset, bottom, right - radius, bottom)} c ${numbers(x + radius, bottom)} l`,
      `${numbers(x + inset, bottom, x, bottom - inset, x, bottom - radius)} c ${numbers(x, y + radius)} l`,
      `${numbers(x, y + inset, x + inset, y, x + radius, y)} c h`,
    ];
    this.draw(outline.join(' '), paint);
  }

  circle(x: number, y: number, radius: number, paint: Paint) {
    // With a radius of half the side, the straight edges shrink to nothing.
    this.rectangle(x - radius, y - radius, 2 * radius, 2 * radius, paint, radius);
  }

  polyline(points: { x: number; y: number }[], paint: Paint) {
    // The first point moves the pen and the others draw lines. The path is not closed, so a stroke
    // leaves it open.
    this.draw(points.map(({ x, y }, index) => `${numbers(x, y)} ${index ? 'l' : 'm'}`).join(' '), paint);
  }

  /** A path in the PDF's own operators. */
  draw(path: string, paint: Paint) {
    this.commands.push(
      'fill' in paint ? `${rgb(paint.fill)} rg ${path} f` : `${rgb(paint.stroke)} RG ${paint.width ?? 1} w ${path} S`,
    );
  }

  toBuffer(): Buffer {
    // The catalogue, the page tree and the page come first, so that their numbers are known.
    const objects = ['<< /Type /Catalog /Pages 2 0 R >>', '<< /Type /Pages /Kids [3 0 R] /Count 1 >>', ''];
    // `push` returns the new length, which is the object's number, as PDF counts from 1: the
    // fourth object is "4 0 R".
    const add = (object: string) => `${objects.push(object)} 0 R`;
    const fonts = [...this.letters].map(([font, text]) => `/${font.name} ${embed(font, [...new Set(text)], add)}`);
    objects[2] = `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}]
      /Resources << /Font << ${fonts.join(' ')} >> >> /Contents ${add(stream(this.commands.join('\n')))} >>`;

    let file = '%PDF-1.4\n%âãÏÓ\n';
    // Must follow the last `add`, because the count of objects is fixed here.
    let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
    objects.forEach((object, position) => {
      // The text is written as latin1, one byte a character, so its length is the byte offset of
      // the next object. Each entry must be exactly 20 bytes long.
      index += `${String(file.length).padStart(10, '0')} 00000 n \n`;
      file += `${position + 1} 0 obj\n${object}\nendobj\n`;
    });
    const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
    return Buffer.from(file + index + trailer, 'latin1');
  }
}

function stream(content: string | Buffer, entries = '') {
  // As latin1, the packed bytes keep their count, so `/Length` is right.
  const packed = deflateSync(content).toString('latin1');
  return `<< /Length ${packed.length} /Filter /FlateDecode ${entries} >>\nstream\n${packed}\nendstream`;
}

/** The viewers' own fonts lack Turkish letters. The map back to Unicode lets a reader search and copy the text. */
function embed(font: TrueTypeFont, letters: string[], add: (object: string) => string) {
  const widths = letters.map(letter => `${font.glyphOf(letter)} [${font.widthOf(letter)}]`);
  const pairs = letters.map(letter => `<${hex(font.glyphOf(letter))}> <${hex(letter.charCodeAt(0))}>`);
  const toUnicode = `/CIDInit /ProcSet findresource begin 12 dict begin begincmap /CMapName /Letters def /CMapType 2 def
    1 begincodespacerange <0000> <ffff> endcodespacerange ${pairs.length} beginbfchar ${pairs.join(' ')} endbfchar
    endcmap CMapName currentdict /CMap defineresource pop end end`;

  const descriptor = add(`<< /Type /FontDescriptor /FontName /${font.name} /Flags 4 /FontBBox [-200 -310 1200 990]
    /ItalicAngle 0 /Ascent 990 /Descent -310 /CapHeight 700 /StemV 80
    /FontFile2 ${add(stream(font.file, `/Length1 ${font.file.length}`))} >>`);
  const glyphs = add(`<< /Type /Font /Subtype /CIDFontType2 /BaseFont /${font.name} /FontDescriptor ${descriptor}
    /CIDSystemInfo << /Registry (Adobe) /Ordering (Identity) /Supplement 0 >> /CIDToGIDMap /Identity
    /W [${widths.join(' ')}] >>`);
  // With Identity-H the codes in the text are glyph numbers themselves, as `text` writes them.
  return add(`<< /Type /Font /Subtype /Type0 /BaseFont /${font.name} /Encoding /Identity-H
    /DescendantFonts [${glyphs}] /ToUnicode ${add(stream(toUnicode))} >>`);
}
