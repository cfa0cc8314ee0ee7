export const PASSWORD_LENGTH = 6;

/** The server's list: 890 counts as a run, 901 and 098 do not. */
const RUNS = /012|123|234|345|456|567|678|789|890|987|876|765|654|543|432|321|210/;

export const hasRun = (password: string) => RUNS.test(password);

export const hasTripledDigit = (password: string) => /(\d)\1\1/.test(password);
