import dayjs from 'dayjs';

/** A moment as the server writes it for members to read. */
export const timeOf = (date: Date) => dayjs(date).format('DD.MM.YYYY HH:mm');
