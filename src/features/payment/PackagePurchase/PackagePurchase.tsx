/*
 * Draws the purchase of one package as a single screen with two steps, or explains why there is
 * nothing to buy. The selected offer passes three checks before a step is drawn: it must exist,
 * not be withheld, and have no read outstanding. After that, the payment step hands over an order,
 * and the presence of that order switches the page to the summary.
 */
import { Button } from '@/components/Button/Button';
import { ReadState } from '@/components/ReadState/ReadState';
import { IDLE, type Read } from '@/components/screenHooks/useRead';
import { useSelectedOffer } from '@/features/packages/catalogue/useSelectedOffer';
import type { SaleablePackage } from '@/features/packages/packageTypes';
import { replace } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { PurchaseStep } from '../parts/PurchaseStep';
import { StepBody } from '../parts/StepBody';
import { PackagePurchaseIDs as IDs } from './PackagePurchaseIDs';
import { PackageSummaryStep } from './PackageSummaryStep';
import { PaymentOptionStep } from './PaymentOptionStep';
import { usePackageSteps } from './usePackageSteps';

/** Sells the package that the store holds as selected. All else of a purchase lives in this page, and goes with it. */
export function PackagePurchase() {
  const { c } = useAppTranslation();
  const { offer, unread, isWithheld } = useSelectedOffer();

  if (!offer) return <NothingToBuy read={IDLE} text="Satın almak için önce bir paket seçin." />;
  if (isWithheld) return <NothingToBuy read={IDLE} text={c('common.nonloginpackagepurchase').desc} />;
  if (unread) return <NothingToBuy read={unread} />;
  // The key ties the steps to the package, so another selection starts them afresh and drops an
  // order made for the previous one.
  return <Steps key={offer.paketKodu} offer={offer} />;
}

function Steps({ offer }: { offer: SaleablePackage }) {
  const { t } = useAppTranslation();
  const isMember = useAppSelector(state => state.auth.isAuthenticated);
  // chosenBefore goes back into the payment step, which is mounted anew when the member returns
  // from the summary.
  const { order, chosenBefore, showSummary } = usePackageSteps();

  return (
    <PurchaseStep
      screenName={ScreenNames.PackagePurchase}
      title={isMember ? t('common.buy.button') : offer.paketAdi}
      steps={isMember ? 2 : undefined}
      currentStep={order ? 1 : 0}
      explanation={order && t('packages.infocontrol.title')}
      explanationIds={IDs.subtitleText}
    >
      {order ? (
        <PackageSummaryStep order={order} />
      ) : (
        <PaymentOptionStep offer={offer} chosenBefore={chosenBefore} onNext={showSummary} />
      )}
    </PurchaseStep>
  );
}

interface NothingToBuyProps {
  read: Read<unknown>;
  /**
   * Shown only with an idle read. A failed read brings its own state, so the caller passes no text
   * with it.
   */
  text?: string;
}

/** A link names no package, a member's own catalogue may lack the one that they chose as a guest, or has not come. */
function NothingToBuy({ read, text }: NothingToBuyProps) {
  // While the read is loading only the frame is drawn. The button replaces this page, so going
  // back from the packages does not lead here again.
  const { t } = useAppTranslation();

  return (
    <PurchaseStep screenName={ScreenNames.PackagePurchase} title={t('common.buy.button')} currentStep={0}>
      {read.kind !== 'loading' && (
        <StepBody
          footer={<Button title={t('common.reviewthepackages.button')} onPress={() => replace(ScreenNames.Packages)} />}
        >
          <ReadState read={read} texts={{ idle: text }} />
        </StepBody>
      )}
    </PurchaseStep>
  );
}
