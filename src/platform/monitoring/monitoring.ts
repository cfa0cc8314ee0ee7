export interface MonitoringAction {
  leave(): void;
  /** What ties a request to this action. Empty when the request is not to be timed. */
  getRequestTag(address: string): string;
}

interface RequestOutcome {
  code: number;
  text: string;
  requestBytes?: number;
  responseBytes?: number;
}

interface MonitoringRecord {
  kind: 'action' | 'request';
  name: string;
  user: string | undefined;
  startedAt: number;
  /** Absent while it runs. */
  duration?: number;
  outcome?: RequestOutcome;
}

const KEPT_RECORDS = 200;

const records: MonitoringRecord[] = [];
let beaconHeaders: Record<string, string> = {};
let user: string | undefined;
let requestCount = 0;

function begin(kind: MonitoringRecord['kind'], name: string) {
  const record: MonitoringRecord = { kind, name, user, startedAt: Date.now() };
  if (records.push(record) > KEPT_RECORDS) records.shift();
  return (outcome?: RequestOutcome) => {
    if (record.duration !== undefined) return;
    record.duration = Date.now() - record.startedAt;
    record.outcome = outcome;
  };
}

/** Our own agent: it times actions and requests and holds the latest. It has no collector, so nothing leaves. */
export const monitoring = {
  setBeaconHeaders(headers: Record<string, string>) {
    beaconHeaders = headers;
  },

  identifyUser(tag: string | undefined) {
    user = tag;
  },

  enterAction(name: string): MonitoringAction {
    const end = begin('action', name);
    return { leave: () => end(), getRequestTag: () => `${Date.now().toString(36)}-${++requestCount}` };
  },

  createRequestTimer(_tag: string, address: string) {
    let end: ((outcome: RequestOutcome) => void) | undefined;
    return {
      tagHeader: 'X-Request-Tag',
      start() {
        end = begin('request', address);
      },
      stop: (outcome: RequestOutcome) => end?.(outcome),
    };
  },

  /** Hands over what has been recorded since the last time, oldest first. */
  takeBeacon: () => ({ headers: beaconHeaders, records: records.splice(0) }),
};
