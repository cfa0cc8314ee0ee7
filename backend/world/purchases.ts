import { addMemberPart } from './parts';

/** One sale to a member: a report, a request for one, or a package. */
export interface Purchase {
  at: Date;
  name: string;
  /** Of the package that was sold, or under which the report is sold singly. */
  packageCode: string;
  /** Absent for a package. */
  productId?: number;
  /** A `PaymentOptionCode`. */
  paymentType: string;
  /** In lira; 0 when a package has paid. */
  amount: number;
}

declare module './members' {
  interface Member {
    /** Oldest first. */
    purchases: Purchase[];
  }
}

addMemberPart(() => ({ purchases: [] }));
