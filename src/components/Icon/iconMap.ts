/*
 * Ties each icon name of the app to a drawing and to the defaults it is drawn with. `Icon` looks a
 * name up here, takes the glyph and fills in whatever the entry leaves out, so most entries are a
 * glyph alone. The glyphs are Lucide's, except for `DashedLine`, which takes the same props and so
 * fits the same table. Each is imported from its own module, which keeps the bundle to the
 * drawings named here instead of the whole set. The name type is derived from the table's keys, so
 * the two cannot drift apart.
 */
import AlarmClock from 'lucide-react-native/icons/alarm-clock';
import Archive from 'lucide-react-native/icons/archive';
import ArrowDownRight from 'lucide-react-native/icons/arrow-down-right';
import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Ban from 'lucide-react-native/icons/ban';
import Banknote from 'lucide-react-native/icons/banknote';
import Bell from 'lucide-react-native/icons/bell';
import BellRing from 'lucide-react-native/icons/bell-ring';
import BookCheck from 'lucide-react-native/icons/book-check';
import Bookmark from 'lucide-react-native/icons/bookmark';
import BookmarkCheck from 'lucide-react-native/icons/bookmark-check';
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import Calculator from 'lucide-react-native/icons/calculator';
import Calendar from 'lucide-react-native/icons/calendar';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CalendarCog from 'lucide-react-native/icons/calendar-cog';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Camera from 'lucide-react-native/icons/camera';
import CarFront from 'lucide-react-native/icons/car-front';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import ChartLine from 'lucide-react-native/icons/chart-line';
import ChartNoAxesColumnDecreasing from 'lucide-react-native/icons/chart-no-axes-column-decreasing';
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import ChevronsUpDown from 'lucide-react-native/icons/chevrons-up-down';
import Circle from 'lucide-react-native/icons/circle';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleArrowDown from 'lucide-react-native/icons/circle-arrow-down';
import CircleArrowUp from 'lucide-react-native/icons/circle-arrow-up';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import Clock from 'lucide-react-native/icons/clock';
import ClockFading from 'lucide-react-native/icons/clock-fading';
import Coins from 'lucide-react-native/icons/coins';
import Compass from 'lucide-react-native/icons/compass';
import Construction from 'lucide-react-native/icons/construction';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileChartColumn from 'lucide-react-native/icons/file-chart-column';
import FileChartLine from 'lucide-react-native/icons/file-chart-line';
import FileDown from 'lucide-react-native/icons/file-down';
import FileLock from 'lucide-react-native/icons/file-lock';
import FilePlus from 'lucide-react-native/icons/file-plus';
import FileSearch from 'lucide-react-native/icons/file-search';
import FileText from 'lucide-react-native/icons/file-text';
import Files from 'lucide-react-native/icons/files';
import FolderOpen from 'lucide-react-native/icons/folder-open';
import Funnel from 'lucide-react-native/icons/funnel';
import Gavel from 'lucide-react-native/icons/gavel';
import Grid2x2Plus from 'lucide-react-native/icons/grid-2x2-plus';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Headset from 'lucide-react-native/icons/headset';
import Hourglass from 'lucide-react-native/icons/hourglass';
import House from 'lucide-react-native/icons/house';
import Image from 'lucide-react-native/icons/image';
import Info from 'lucide-react-native/icons/info';
import KeyRound from 'lucide-react-native/icons/key-round';
import Landmark from 'lucide-react-native/icons/landmark';
import Layers from 'lucide-react-native/icons/layers';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Loader from 'lucide-react-native/icons/loader';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import Megaphone from 'lucide-react-native/icons/megaphone';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import MessageSquareWarning from 'lucide-react-native/icons/message-square-warning';
import Minus from 'lucide-react-native/icons/minus';
import Monitor from 'lucide-react-native/icons/monitor';
import NotebookText from 'lucide-react-native/icons/notebook-text';
import Package from 'lucide-react-native/icons/package';
import PackageCheck from 'lucide-react-native/icons/package-check';
import PackageX from 'lucide-react-native/icons/package-x';
import PartyPopper from 'lucide-react-native/icons/party-popper';
import PenLine from 'lucide-react-native/icons/pen-line';
import Phone from 'lucide-react-native/icons/phone';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import PiggyBank from 'lucide-react-native/icons/piggy-bank';
import Plus from 'lucide-react-native/icons/plus';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import RefreshCcwDot from 'lucide-react-native/icons/refresh-ccw-dot';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import Scale from 'lucide-react-native/icons/scale';
import ScanQrCode from 'lucide-react-native/icons/scan-qr-code';
import ScanSearch from 'lucide-react-native/icons/scan-search';
import Search from 'lucide-react-native/icons/search';
import Settings from 'lucide-react-native/icons/settings';
import Share from 'lucide-react-native/icons/share';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Smartphone from 'lucide-react-native/icons/smartphone';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Store from 'lucide-react-native/icons/store';
import TextSearch from 'lucide-react-native/icons/text-search';
import Trash from 'lucide-react-native/icons/trash';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import UserRound from 'lucide-react-native/icons/user-round';
import UserRoundPen from 'lucide-react-native/icons/user-round-pen';
import UserRoundSearch from 'lucide-react-native/icons/user-round-search';
import UsersRound from 'lucide-react-native/icons/users-round';
import Wallet from 'lucide-react-native/icons/wallet';
import X from 'lucide-react-native/icons/x';
import type { ComponentType } from 'react';

import type { ColorKey } from '../theme/colors';
import { DashedLine, type GlyphProps } from './DashedLine';

/**
 * One row of the map. Only the glyph is required; `Icon` supplies the rest. Without a disc, `tone`
 * falls back to `primaryText` and `zoom` to 1; with a disc, `zoom` falls back to 0.56 and `tone`
 * is not read at all. A missing `weight` becomes 2.2 on a disc; elsewhere it is 1.5 when size
 * times zoom is over 32, and 1.8 otherwise. At the usual size of 36 a plain icon gets 1.5, while
 * one with a zoom of 0.7 comes to 25.2 and gets 1.8. `tone` and `disc` are keys of the theme's
 * colours, not colours themselves, so an entry follows the theme.
 */
export interface IconDrawing {
  /**
   * Must draw on a grid of 24 and obey `viewBox`, because `Icon` always passes the full side as
   * `size` and does the zooming through the view box alone. A zoom of 0.56 gives a box about 42.86
   * wide that starts near -9.43, so the 24 units of the drawing cover 56% of the side and stay
   * centred. Line widths shrink along with it: a weight of 3 on an icon 36 wide comes out at about
   * 2.5. A component that set its own view box would fill the whole disc.
   */
  glyph: ComponentType<GlyphProps>;
  /** The glyph's colour when the caller names none. */
  tone?: ColorKey;
  /** The glyph stands, white, on a disc of this colour. */
  disc?: ColorKey;
  /** The glyph's share of the icon's size. */
  zoom?: number;
  /** The width of its lines on a grid of 24. */
  weight?: number;
  /**
   * Fills the shape with the same ink as its lines; otherwise the fill is `'none'` and only the
   * outline shows. It turns the `Circle` outline into a full dot for `passwordDot` and
   * `blueCircle`. It does nothing for `DashedLine`, which does not use its `fill`.
   */
  isSolid?: boolean;
}

/**
 * `satisfies` checks every entry against `IconDrawing` yet keeps the exact keys; a `Record<string,
 * IconDrawing>` annotation would widen `IconName` to any string. Keys are case-sensitive, so
 * `clockIcon` and `ClockIcon` are two entries. Some names also arrive in the server's content:
 * `Icon` draws nothing for a key that is gone, and the compiler cannot warn of that. Several names
 * may share a glyph and differ only in defaults, as `info`, `infoGrey` and `infoBlue` do. Adding a
 * `disc` changes what a caller's `color` means, from the glyph's colour to the disc's. A zoom
 * above 1 crops: 1.2 on `check` shows the box `2 2 20 20`, two units off each edge.
 */
export const iconMap = {
  arrow: { glyph: ArrowRight },
  back: { glyph: ArrowLeft },
  chartGrowth: { glyph: ChartNoAxesCombined },
  hide: { glyph: EyeOff },
  show: { glyph: Eye },
  check: { glyph: Check, tone: 'secondaryText', zoom: 1.2, weight: 3 },
  closed: { glyph: X, zoom: 0.6, weight: 2.4 },
  creditCardLate: { glyph: CalendarClock },
  creditCardPayment: { glyph: CreditCard },
  documentFinance: { glyph: FileChartColumn },
  down: { glyph: ChevronDown },
  financeCalculate: { glyph: Calculator },
  notification: { glyph: BellRing },
  paymentSchedule: { glyph: CalendarCheck },
  right: { glyph: ChevronRight },
  savingPayments: { glyph: PiggyBank },
  share: { glyph: Share },
  analyticArrow: { glyph: TrendingUp, tone: 'accentText' },
  arrowWithBg: { glyph: ArrowUpRight, disc: 'primary' },
  whiteAnalyticArrow: { glyph: TrendingUp, tone: 'secondaryText' },
  document: { glyph: FileText },
  roundArrowUp: { glyph: CircleArrowUp },
  roundArrowDown: { glyph: CircleArrowDown },
  upRight: { glyph: ArrowUpRight, tone: 'secondaryText' },
  ElementalPlus: { glyph: Grid2x2Plus },
  infoRound: { glyph: Info },
  info: { glyph: Info },
  graphAnalyticArrow: { glyph: ChartNoAxesCombined, tone: 'accentText' },
  infoMessage: { glyph: MessageSquareText, tone: 'accentText' },
  wallet: { glyph: Wallet },
  moneyPile: { glyph: Coins },
  card: { glyph: CreditCard },
  arrowInBlue: { glyph: ArrowUpRight, disc: 'primary' },
  checkRoundGreen: { glyph: Check, disc: 'successLight', weight: 3 },
  hourGlass: { glyph: Hourglass },
  pen: { glyph: PenLine },
  arrowRight: { glyph: ChevronRight },
  arrowLeft: { glyph: ChevronLeft },
  arrownInRed: { glyph: ArrowUpRight, disc: 'error', weight: 3 },
  arrowInGreen: { glyph: ArrowDownRight, disc: 'successLight', weight: 3 },
  clockIcon: { glyph: Clock },
  search: { glyph: Search },
  ClockIcon: { glyph: Clock },
  RoundedCheck: { glyph: Check, disc: 'malachite', weight: 3 },
  profile: { glyph: UserRound },
  profileForgot: { glyph: UserRoundSearch },
  secureShield: { glyph: ShieldCheck },
  settings: { glyph: Settings },
  announcement: { glyph: Megaphone },
  phone: { glyph: Phone },
  exit: { glyph: LogOut },
  block: { glyph: Ban },
  lock: { glyph: LockKeyhole },
  refresh: { glyph: RefreshCw },
  password: { glyph: KeyRound },
  bookmark: { glyph: Bookmark },
  exchange: { glyph: ArrowLeftRight },
  notificationBell: { glyph: Bell },
  nonLoginUser: { glyph: UserRound, disc: 'primary' },
  blueMoneyPile: { glyph: Coins, tone: 'accentText' },
  envelope: { glyph: Mail },
  message: { glyph: MessageCircleMore },
  phoneTwo: { glyph: Smartphone },
  settingsFilter: { glyph: ArrowDownUp },
  plus: { glyph: Plus },
  minus: { glyph: Minus },
  warning: { glyph: TriangleAlert },
  checkRoundOrange: { glyph: Clock, disc: 'orange', weight: 3 },
  checkRoundRed: { glyph: X, disc: 'error', weight: 3 },
  filter: { glyph: Funnel },
  infoGrey: { glyph: Info, tone: 'body500', zoom: 0.7 },
  infoBlue: { glyph: Info, tone: 'accentText' },
  infoMessageWhite: { glyph: MessageSquareText, tone: 'secondaryText' },
  checkRoundGrey: { glyph: Minus, disc: 'spunPearl', weight: 3 },
  legalNotices: { glyph: Scale },
  next: { glyph: ArrowRight },
  graph: { glyph: ChartLine },
  phone2: { glyph: PhoneCall },
  greenCircleCheck: { glyph: Check, disc: 'malachite', weight: 3 },
  circleExclamation: { glyph: CircleAlert },
  camera: { glyph: Camera },
  picture: { glyph: Image },
  trash: { glyph: Trash },
  homePage: { glyph: LayoutGrid },
  explore: { glyph: Compass },
  campaigns: { glyph: FolderOpen },
  operations: { glyph: Layers },
  close: { glyph: X },
  calendar: { glyph: Calendar },
  passwordDot: { glyph: Circle, isSolid: true },
  question: { glyph: CircleQuestionMark },
  chevronUpDown: { glyph: ChevronsUpDown, tone: 'secondaryText' },
  arrowUpRound: { glyph: CircleArrowUp, tone: 'successLight' },
  house: { glyph: House },
  car: { glyph: CarFront },
  shop: { glyph: Store },
  bank: { glyph: Landmark },
  riskReport: { glyph: FileChartLine },
  packages: { glyph: Package },
  arrowUp: { glyph: ChevronUp },
  arrowDown: { glyph: ChevronDown },
  charBars: { glyph: ChartColumn },
  documentAddPlus: { glyph: FilePlus },
  comingSoon: { glyph: Construction },
  documentFinanceBlack: { glyph: FileChartColumn },
  glass: { glyph: ScanSearch },
  graphUp: { glyph: TrendingUp },
  alarm: { glyph: AlarmClock },
  reOpenProduct: { glyph: RotateCcw },
  closeProduct: { glyph: PackageX },
  appealProduct: { glyph: MessageSquareWarning },
  totalDept: { glyph: Banknote },
  followUp: { glyph: Gavel },
  other: { glyph: Ellipsis },
  ellipseWarning: { glyph: TriangleAlert, disc: 'orange' },
  boxTick: { glyph: PackageCheck },
  secondDocument: { glyph: Files },
  userWithPenIcon: { glyph: UserRoundPen },
  dashedBorder: { glyph: DashedLine, tone: 'body400' },
  delete: { glyph: Trash, tone: 'secondaryText' },
  documentShield: { glyph: FileLock },
  upRightBlack: { glyph: ArrowUpRight },
  chartFail: { glyph: ChartNoAxesColumnDecreasing },
  qrBarcode: { glyph: ScanQrCode },
  checkedArchive: { glyph: ClipboardCheck },
  documentPdf: { glyph: FileDown },
  loading: { glyph: Loader, tone: 'secondaryText' },
  shieldTick: { glyph: ShieldCheck },
  checkBook: { glyph: BookCheck },
  savedChecks: { glyph: BookmarkCheck },
  checkInfoCircle: { glyph: Info, zoom: 0.7 },
  computer: { glyph: Monitor },
  fileAdd: { glyph: FilePlus },
  binder: { glyph: NotebookText },
  documentSearch: { glyph: FileSearch },
  mark: { glyph: BadgeCheck },
  archive: { glyph: Archive },
  cancelMark: { glyph: CircleX },
  questionCircle: { glyph: CircleQuestionMark },
  people: { glyph: UsersRound },
  closeCircle: { glyph: CircleX },
  changeCircle: { glyph: RefreshCcwDot },
  moneyGive: { glyph: HandCoins },
  moneyTime: { glyph: ClockFading },
  hourGlassLine: { glyph: Hourglass },
  infoCircle: { glyph: Info },
  redCircleError: { glyph: X, disc: 'error', weight: 3 },
  roundedPackage: { glyph: Package, disc: 'primary' },
  partyPopper: { glyph: PartyPopper },
  blueCircle: { glyph: Circle, tone: 'primary', isSolid: true },
  calendarWithDots: { glyph: CalendarDays },
  calendarEdit: { glyph: CalendarCog },
  vuesax: { glyph: ReceiptText },
  editPen: { glyph: SquarePen },
  vuesaxGroup: { glyph: UsersRound },
  calendarTheeDots: { glyph: CalendarDays },
  shieldSecurity: { glyph: ShieldCheck },
  commercialProfile: { glyph: BriefcaseBusiness, disc: 'primary' },
  headPhone: { glyph: Headset },
  calendarIcon: { glyph: CalendarDays },
  lastTransactionSearch: { glyph: TextSearch },
} satisfies Record<string, IconDrawing>;

/**
 * The union of the map's keys, so a new entry becomes a valid name without a second list to keep,
 * and removing one breaks the build wherever its name is written out. It says nothing about
 * strings that come in at run time, which is why `Icon` still looks for a missing drawing before
 * it reads one.
 */
export type IconName = keyof typeof iconMap;
