/**
 * Holds the fonts, colours, page measures and text styles that the PDF code shares, so that its
 * parts line up and look alike.
 */
const FONT_FOLDER = `${__dirname}/../../node_modules/@expo-google-fonts`;

/** Embedded, because the viewers' own fonts lack Turkish letters. */
export const FONTS = {
  body: `${FONT_FOLDER}/dm-sans/400Regular/DMSans_400Regular.ttf`,
  display: `${FONT_FOLDER}/space-grotesk/600SemiBold/SpaceGrotesk_600SemiBold.ttf`,
};

export const COLORS = {
  navy: '#072358',
  blue: '#272CB4',
  orange: '#FF6809',
  pale: '#F6F8FB',
  rule: '#DADFEA',
  white: '#FFFFFF',
};

/** A4, in points from the top left corner. */
export const PAGE = { width: 595, height: 842 };
export const LEFT = 48;
/**
 * With 48 points on either side, 499 remain for the content, and its right edge lies at 547.
 */
export const WIDTH = PAGE.width - 2 * LEFT;
export const RIGHT = LEFT + WIDTH;

export interface TextLook {
  /**
   * A key of FONTS, because writePdf registers each font file under that key.
   */
  font: keyof typeof FONTS;
  size: number;
  color: string;
  align?: 'left' | 'center' | 'right';
}

export const LABEL: TextLook = { font: 'body', size: 9, color: '#666B78' };
export const PLAIN: TextLook = { font: 'body', size: 11, color: '#191B1F' };
export const HEADING: TextLook = { font: 'display', size: 14, color: COLORS.navy };
