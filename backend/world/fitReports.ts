import { addMemberPart } from './parts';

/** A financial-fit report. They have a history of their own. */
export interface FitReport {
  referenceNo: string;
  requestId: number;
  createdAt: Date;
}

declare module './members' {
  interface Member {
    /** Oldest first. */
    fitReports: FitReport[];
  }
}

let lastRequestId = 48_000_000;

export function aFitReport(createdAt = new Date()): FitReport {
  const requestId = ++lastRequestId;
  return { referenceNo: `NA${requestId}`, requestId, createdAt };
}

addMemberPart(() => ({ fitReports: [] }));
