import { addMemberPart } from './parts';

/** A financial-fit report. They have a history of their own. */
interface FitReport {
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

addMemberPart(() => ({ fitReports: [] }));
