import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { Spinner } from '../Spinner/Spinner';
import type { ColorProp } from '../theme/colors';
import { Palette } from '../theme/palette';
import { ThemedLogo, WhiteLogo } from './logos';

export type Artwork =
  | { Drawing: ComponentType }
  | {
      /** A file of its own, fetched when it is first shown. */
      file: ImageSourcePropType;
      resizeMode: 'cover' | 'contain';
      /** Lies under the file, so that text on it can be read before it has arrived. */
      base?: ColorProp;
    };

const ground = (file: ImageSourcePropType, base?: ColorProp): Artwork => ({ file, base, resizeMode: 'cover' });
const darkGround = (file: ImageSourcePropType) => ground(file, Palette.MADISON);
const picture = (file: ImageSourcePropType): Artwork => ({ file, resizeMode: 'contain' });

export const Images = {
  veltoraLogo: { Drawing: ThemedLogo },
  /** The logo for black and other dark grounds. */
  veltoraLogoBlack: { Drawing: WhiteLogo },
  loading: { Drawing: Spinner },

  // Dark in both themes: write on them in `secondaryText`.
  background: darkGround(require('@/assets/images/background.svg')),
  blueGradient: darkGround(require('@/assets/images/blueGradient.svg')),
  navyGradient: darkGround(require('@/assets/images/navyGradient.svg')),
  navyGradient_2: darkGround(require('@/assets/images/navyGradient_2.svg')),
  red: darkGround(require('@/assets/images/red.svg')),
  whiteNavyGradient: darkGround(require('@/assets/images/whiteNavyGradient.svg')),
  midnightWaveGradient: darkGround(require('@/assets/images/midnightWaveGradient.svg')),
  blueWaveGradient: darkGround(require('@/assets/images/blueWaveGradient.svg')),
  bgBlueVignette: darkGround(require('@/assets/images/bgBlueVignette.svg')),
  blueAndBlackGradient: darkGround(require('@/assets/images/blueAndBlackGradient.svg')),
  commercialCardBackground: darkGround(require('@/assets/images/commercialCardBackground.svg')),
  waitingApprovalBackgroundInd: darkGround(require('@/assets/images/waitingApprovalBackgroundInd.svg')),
  financialCompassCard: darkGround(require('@/assets/images/financialCompassCard.svg')),
  dashboardBackground: darkGround(require('@/assets/images/dashboardBackground.svg')),
  blackout_organizm: darkGround(require('@/assets/images/blackout_organizm.svg')),
  blue: darkGround(require('@/assets/images/blue.svg')),
  darkNavyGradient: darkGround(require('@/assets/images/darkNavyGradient.svg')),
  chartBackground: darkGround(require('@/assets/images/chartBackground.svg')),
  campaignsBackground: darkGround(require('@/assets/images/campaignsBackground.svg')),
  shortcutMenu1: darkGround(require('@/assets/images/shortcutMenu1.svg')),
  shortcutMenu2: darkGround(require('@/assets/images/shortcutMenu2.svg')),
  shortcutMenu3: darkGround(require('@/assets/images/shortcutMenu3.svg')),
  shortcutMenu4: darkGround(require('@/assets/images/shortcutMenu4.svg')),

  // These follow the theme: write on them in `primaryText`.
  bottomBlueCardMask: ground(require('@/assets/images/bottomBlueCardMask.svg'), 'body100'),
  bottomBlueCardMask_2: ground(require('@/assets/images/bottomBlueCardMask_2.svg'), 'body100'),
  grayGradient: ground(require('@/assets/images/grayGradient.svg'), 'body200'),
  packageDetailBackground: ground(require('@/assets/images/packageDetailBackground.svg'), 'background'),
  waitingApprovalBackgroundCom: ground(require('@/assets/images/waitingApprovalBackgroundCom.svg'), 'body200'),

  // Translucent: they lie over whatever is there.
  chartGradient: ground(require('@/assets/images/chartGradient.svg')),
  full: ground(require('@/assets/images/full.svg')),
  cardGradientMask: ground(require('@/assets/images/cardGradientMask.svg')),
  cardArcs: ground(require('@/assets/images/cardArcs.svg')),
  layer: ground(require('@/assets/images/layer.svg')),
  splashStepFirst: ground(require('@/assets/images/splashStepFirst.svg')),
  splashStepSecond: ground(require('@/assets/images/splashStepSecond.svg')),
  splashStepThird: ground(require('@/assets/images/splashStepThird.svg')),

  intro: picture(require('@/assets/images/intro.svg')),
  intro1: picture(require('@/assets/images/intro1.svg')),
  intro2: picture(require('@/assets/images/intro2.svg')),
  intro3: picture(require('@/assets/images/intro3.svg')),
  noContent: picture(require('@/assets/images/noContent.svg')),
  g1: picture(require('@/assets/images/g1.svg')),
  g2: picture(require('@/assets/images/g2.svg')),
  g3: picture(require('@/assets/images/g3.svg')),
  g4: picture(require('@/assets/images/g4.svg')),
  discover_graph: picture(require('@/assets/images/discover_graph.svg')),
  discover_ring: picture(require('@/assets/images/discover_ring.svg')),
  forceUpdateImage: picture(require('@/assets/images/forceUpdateImage.svg')),
  house: picture(require('@/assets/images/house.svg')),
  vehicle: picture(require('@/assets/images/vehicle.svg')),
  customers: picture(require('@/assets/images/customers.svg')),
  bankLogo: picture(require('@/assets/images/bankLogo.svg')),
  question: picture(require('@/assets/images/question.svg')),
  infoMessage: picture(require('@/assets/images/infoMessage.svg')),
  warning: picture(require('@/assets/images/warning.svg')),
  greenLittleChart: picture(require('@/assets/images/greenLittleChart.svg')),
  redLittleChart: picture(require('@/assets/images/redLittleChart.svg')),
  bkmExpressLogo: picture(require('@/assets/images/bkmExpressLogo.svg')),
} satisfies Record<string, Artwork>;

export type ImageKey = keyof typeof Images;

/** Whether a text on this picture must be white, whatever the theme. */
export function isDarkGround(name: ImageKey) {
  const art: Artwork = Images[name];
  return 'base' in art && art.base === Palette.MADISON;
}
