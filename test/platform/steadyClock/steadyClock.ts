let time = 0;
let isStopped = false;

/** Members look before they press: a second passes from each reading to the next. */
export const steadyNow = () => (isStopped ? time : (time += 1000));

/** For members in a hurry: time passes only by the returned step. */
export function stopClock() {
  isStopped = true;
  return (ms: number) => {
    time += ms;
  };
}

export function resumeClock() {
  isStopped = false;
}
