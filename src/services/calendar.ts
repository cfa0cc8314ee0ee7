import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** The date library, able to read a text by its pattern in the device's time: `dayjs(text, 'DD/MM/YYYY')`. */
export { dayjs };
