import { NothingToShow } from '../parts/NothingToShow';
import type { BankVisit } from '../paymentRoutes';
import type { ApprovedForm, GoodsKind, KodDeger } from '../paymentTypes';
import { USUAL_TITLE, type FailureTexts } from '../result/mapApiError';
import { BankApproval } from './BankApproval';
import { BkmApproval } from './BkmApproval';

interface BankVisitPageProps<Order> {
  way: 'threeD' | 'bkm';
  kind: GoodsKind;
  visit?: BankVisit<Order>;
  purchase: {
    complete: (order: Order, approval: ApprovedForm, onNotSent: () => void) => Promise<void>;
    failAtBank: (order: Order, texts: FailureTexts) => void;
  };
}

const NOT_COMPLETED = 'Satın Alma\nİşlemi Tamamlanamadı';

const REFUSALS = {
  threeD: 'Lütfen farklı bir kart veya ödeme yöntemi ile tekrar deneyiniz',
  bkm: 'BKM ödeme işleminiz gerçekleştirilemedi.Lütfen daha sonra tekrar deneyiniz',
};

/** Joins a bank's verdict to the purchase that was sent there. */
export function BankVisitPage<Order>({ way, kind, visit, purchase }: BankVisitPageProps<Order>) {
  const { formContent, transactionId, siparisNo } = visit?.form ?? {};
  if (!visit || !formContent) return <NothingToShow />;
  const { order } = visit;
  const Approval = way === 'bkm' ? BkmApproval : BankApproval;
  const failUnreached = () =>
    purchase.failAtBank(order, { title: USUAL_TITLE[kind], description: 'Lütfen daha sonra tekrar deneyiniz.' });

  return (
    <Approval
      // A link can lead from one payment's open page to another payment.
      key={transactionId ?? siparisNo}
      formContent={formContent}
      onApproved={(kodDegerList: KodDeger[]) =>
        purchase.complete(order, { transactionId, siparisNo, kodDegerList }, failUnreached)
      }
      onRefused={() => purchase.failAtBank(order, { title: NOT_COMPLETED, description: REFUSALS[way] })}
      onLoadFailure={failUnreached}
    />
  );
}
