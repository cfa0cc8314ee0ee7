import { randomUUID } from 'node:crypto';

import type { ReportPurchaseRequest, ThreeDFormRequest } from '@/features/payment/paymentTypes';

import type { Member } from './members';
import { addWorldPart } from './parts';
import { sixDigitCode } from './sixDigitCode';
import type { World } from './world';

/** A card payment that was sent to the bank for 3-D Secure. */
export interface CardPayment extends Pick<ThreeDFormRequest, 'successUrl' | 'errorUrl'> {
  transactionId: string;
  member: Member;
  amount: number;
  cardEnding: string;
  /** What the bank sends to the member's phone. */
  code: string;
  triesLeft: number;
  /** What the bank posts with its approval, and the purchase must bring back. */
  proof: string;
  state: 'open' | 'approved' | 'refused' | 'charged';
}

type PaymentRequest = Pick<ThreeDFormRequest, 'satisTutar' | 'kartNo' | 'successUrl' | 'errorUrl'>;

export function openCardPayment(world: World, member: Member, request: PaymentRequest): CardPayment {
  const payment: CardPayment = {
    transactionId: randomUUID(),
    member,
    amount: request.satisTutar,
    cardEnding: request.kartNo.slice(-4),
    successUrl: request.successUrl,
    errorUrl: request.errorUrl,
    code: sixDigitCode(),
    triesLeft: 3,
    proof: randomUUID(),
    state: 'open',
  };
  world.cardPayments.push(payment);
  return payment;
}

export const findCardPayment = (world: World, transactionId?: string) =>
  world.cardPayments.find(payment => payment.transactionId === transactionId);

/** What a sale brings back from the bank. */
export type BankApproval = Pick<ReportPurchaseRequest, 'transactionId' | 'threeDResponseParams'>;

/** Takes the money that the bank has approved for this member and this price. An approval pays once. */
export function chargeApproval(world: World, member: Member, price: number, approval: BankApproval) {
  const payment = findCardPayment(world, approval.transactionId);
  const proof = approval.threeDResponseParams?.kodDegerList.find(({ kod }) => kod === 'PaRes')?.deger;
  if (payment?.state !== 'approved' || payment.member !== member) return false;
  if (payment.amount !== price || payment.proof !== proof) return false;
  payment.state = 'charged';
  return true;
}

declare module './world' {
  interface World {
    /** Every payment that was sent to the bank, the newest last. */
    cardPayments: CardPayment[];
  }
}

addWorldPart(() => ({ cardPayments: [] }));
