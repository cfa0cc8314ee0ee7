import type PdfDocument from 'pdfkit';

import { COLORS, HEADING, LABEL, LEFT, PLAIN, WIDTH, type TextLook } from './pdfLook';

type Value = string | number | undefined;

interface Column {
  title: string;
  /** Its share of the table's width; 1 unless told. */
  weight?: number;
  align?: TextLook['align'];
}

interface Cell {
  text: string;
  width: number;
  look: TextLook;
}

const BLOCK_GAP = 16;
const CELL_PADDING = { x: 8, y: 6 };
const SMALL: TextLook = { ...PLAIN, size: 9.5 };
/** Room for a heading with the first lines under it, so that it never ends a page. */
const HEADING_ROOM = 100;
const SHIFTS = { left: 0, center: 0.5, right: 1 };

/**
 * The "fi" ligature loses the dot that tells i from ı, and kerning crowds the points of dates and amounts.
 * The published types know only the list that switches features on.
 */
const features = { liga: false, kern: false } as never;

const shown = (value: Value) => String(value ?? '') || '-';

/** Puts blocks one under the other, and turns the page where they need it. Pictures are drawn on `doc`. */
export class PdfWriter {
  constructor(readonly doc: typeof PdfDocument) {}

  heading(text: string) {
    this.makeRoom(HEADING_ROOM);
    if (this.doc.y > this.doc.page.margins.top) this.doc.y += 8;
    this.wrap(text, LEFT, this.doc.y, WIDTH, HEADING);
    this.doc.y += 8;
  }

  paragraph(text: string, look = SMALL) {
    this.wrap(text, LEFT, this.doc.y, WIDTH, look, 3);
    this.doc.y += BLOCK_GAP / 2;
  }

  /** Labels above their values, two side by side: whom and what a document is about. */
  fields(values: Record<string, Value>) {
    const entries = Object.entries(values);
    const [step, width] = [WIDTH / 2 + 40, WIDTH / 2 - 40];
    for (let first = 0; first < entries.length; first += 2) {
      const pair = entries.slice(first, first + 2);
      const height = 28 + Math.max(...pair.map(([, value]) => this.heightOf(shown(value), width, PLAIN)));
      const top = this.reserve(height);
      pair.forEach(([label, value], index) => {
        this.wrap(label, LEFT + index * step, top, width, LABEL);
        this.wrap(shown(value), LEFT + index * step, top + 14, width, PLAIN);
      });
      this.doc.y = top + height;
    }
  }

  /** A line for each: the label at the left, its value at the right. */
  rows(values: Record<string, Value>) {
    for (const [label, value] of Object.entries(values)) {
      this.row([
        { text: label, width: WIDTH / 2, look: { ...SMALL, color: LABEL.color } },
        { text: shown(value), width: WIDTH / 2, look: { ...SMALL, align: 'right' } },
      ]);
    }
    this.doc.y += BLOCK_GAP;
  }

  /** The titles stand again on every page that the table runs over. A row is never split. */
  table(columns: Column[], rows: Value[][]) {
    const total = columns.reduce((sum, { weight = 1 }) => sum + weight, 0);
    const cellsOf = (values: Value[], look: TextLook) =>
      columns.map(({ weight = 1, align }, index) => ({
        text: shown(values[index]),
        width: (WIDTH * weight) / total,
        look: { ...look, align },
      }));
    const titles = columns.map(({ title }) => title);
    const head = cellsOf(titles, { ...HEADING, size: 9 });

    rows.forEach((values, index) => {
      const cells = cellsOf(values, SMALL);
      const isNewPage = this.makeRoom(this.rowHeight(cells) + (index ? 0 : this.rowHeight(head)));
      if (isNewPage || !index) this.row(head, COLORS.pale);
      this.row(cells);
    });
    this.doc.y += BLOCK_GAP;
  }

  /** Keeps a band of the page for a picture, and tells where its top is. */
  reserve(height: number): number {
    this.makeRoom(height);
    const top = this.doc.y;
    this.doc.y += height;
    return top;
  }

  /** One line at a place of its own, outside the run of blocks. Tells its width. */
  textAt(text: string, x: number, baseline: number, look: TextLook): number {
    const { y } = this.doc;
    const width = this.use(look).widthOfString(text, { features });
    this.doc.text(text, x - width * SHIFTS[look.align ?? 'left'], baseline, {
      baseline: 'alphabetic',
      lineBreak: false,
      features,
    });
    this.doc.y = y;
    return width;
  }

  rule(y: number) {
    this.doc.rect(LEFT, y, WIDTH, 0.7).fill(COLORS.rule);
  }

  private row(cells: Cell[], ground?: string) {
    const height = this.rowHeight(cells);
    const top = this.reserve(height);
    if (ground) this.doc.rect(LEFT, top, WIDTH, height).fill(ground);
    let x = LEFT + CELL_PADDING.x;
    for (const { text, width, look } of cells) {
      this.wrap(text, x, top + CELL_PADDING.y, width - 2 * CELL_PADDING.x, look);
      x += width;
    }
    this.rule(top + height - 0.7);
    this.doc.y = top + height;
  }

  private rowHeight(cells: Cell[]) {
    const heights = cells.map(({ text, width, look }) => this.heightOf(text, width - 2 * CELL_PADDING.x, look));
    return Math.max(...heights) + 2 * CELL_PADDING.y;
  }

  private wrap(text: string, x: number, top: number, width: number, look: TextLook, lineGap = 0) {
    this.use(look).text(text, x, top, { width, align: look.align, lineGap, features });
  }

  private heightOf(text: string, width: number, look: TextLook) {
    return this.use(look).heightOfString(text, { width, features });
  }

  /** True when it took a new page. */
  private makeRoom(height: number) {
    const isFull = this.doc.y + height > this.doc.page.maxY();
    if (isFull) this.doc.addPage();
    return isFull;
  }

  private use({ font, size, color }: TextLook) {
    return this.doc.font(font, size).fillColor(color);
  }
}
