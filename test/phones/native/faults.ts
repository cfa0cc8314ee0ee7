import { host } from './host';

export function reportFault(kind: string, error: unknown) {
  const { message = String(error), stack = '' } = (error ?? {}) as Partial<Error>;
  const text = stack.includes(message) ? stack : message;
  // The rest is the whole tree of components, which React also gives on one line.
  host.reportFault(
    `${kind}: ${text
      .split(/\n|\\n/)
      .slice(0, 12)
      .join('\n')}`,
  );
}

/** Native code hands an error that has left JavaScript back to the handler that JavaScript has set. */
export function run<Values extends unknown[]>(step: (...values: Values) => void, ...values: Values) {
  try {
    step(...values);
  } catch (error) {
    const { ErrorUtils } = globalThis as { ErrorUtils?: { reportFatalError(error: unknown): void } };
    if (ErrorUtils) ErrorUtils.reportFatalError(error);
    else reportFault('fatal', error);
  }
}

const WARNING = 2;

Object.assign(globalThis, {
  nativeLoggingHook(text: string, level: number) {
    if (level >= WARNING) reportFault(level === WARNING ? 'console.warn' : 'console.error', text);
  },
});
