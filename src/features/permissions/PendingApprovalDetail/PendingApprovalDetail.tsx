/*
 * Shows one of the member's own requests and lets the member withdraw it. The outer component
 * checks the route params and mounts OwnRequest only when both the id and the token are there. The
 * footer button merely opens the confirmation sheet; the withdrawal itself goes out through
 * page.cancelRequest when the member confirms. Form and fields are filled from the route params,
 * with no read of the request here.
 */
import { View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { Button } from '@/components/Button/Button';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MissingRequest } from '../parts/MissingRequest';
import { sharingPageStyle } from '../parts/sharingPageStyle';
import { TimeLeft } from '../parts/TimeLeft';
import type { OwnRequestParams } from '../permissionRoutes';
import { pendingApprovalDetailFields, pendingApprovalDetailSchema, withShownValues } from '../requestForms';
import { PendingApprovalDetailIDs as IDs } from './PendingApprovalDetailIDs';
import { useCancelRequest } from './useCancelRequest';

const SCREEN = ScreenNames.PendingApprovalDetail;

/** One of the member's own requests, which can be withdrawn here. */
export function PendingApprovalDetail({ route }: ScreenProps<'PendingApprovalDetail'>) {
  // Params can be absent, and the empty object then leads to the missing-request page instead of a
  // failed destructuring.
  const { talepId, token, ...shown } = route.params ?? {};
  // Also catches empty strings. The return stands here and not in OwnRequest because hooks may not
  // follow a conditional return.
  if (!talepId || !token) return <MissingRequest screenName={SCREEN} />;
  // The key mounts OwnRequest afresh for another talepId, so that form values and an open sheet do
  // not carry over from the previous request.
  return <OwnRequest key={talepId} {...{ talepId, token }} {...shown} />;
}

/**
 * kalanSure is taken out of the rest, so it reaches the timer but not the form values.
 */
function OwnRequest({ talepId, token, kalanSure, ...shown }: OwnRequestParams & { talepId: string; token: string }) {
  const styles = useThemedStyle(sharingPageStyle);
  const { t, c } = useAppTranslation();
  const page = useCancelRequest({ talepIdStr: talepId, tokenStr: token }, kalanSure);
  // The report type is offered under a second key, raporTuruAciklama, beside its own.
  const values = { ...shown, raporTuruAciklama: shown.raporTuru };
  const form = useFormHandler<Record<string, string | undefined>>({
    validationSchema: pendingApprovalDetailSchema,
    defaultValues: values,
  });
  // The kind of the other party decides the fields. They receive the same values as the form's
  // defaults, so both work from one source.
  const fields = withShownValues(pendingApprovalDetailFields({ requestingType: shown.talepEdilenKisiTipi }), values);
  // The button is locked while a withdrawal is being sent and once the minutes reach 0, the same
  // minutes that TimeLeft receives below.
  const footer = (
    <PageFooter>
      <Button
        title={t('settings.reportsharingapprovals.cancelrequest.button')}
        disabled={page.isLocked}
        onPress={() => page.confirmation.open()}
        {...IDs.cancelRequest}
      />
    </PageFooter>
  );

  return (
    <ScreenWrapper screenName={SCREEN} stickyFooterComponent={footer} {...IDs.root}>
      <View style={styles.body}>
        <ErrorLine isSpaced {...IDs.errorMessage} />
        <TimeLeft minutes={page.minutes} ids={IDs} />
        <View {...IDs.form}>
          <Form methods={form} fields={fields} screen={SCREEN} />
        </View>
      </View>
      <ConfirmationModal
        commits
        sheet={page.confirmation}
        title={t('settings.reportsharingapprovals.cancelrequest.explanation.1')}
        description={c('settings.reportsharingapprovals.cancelrequest.explanation.1').desc}
        confirmButtonText={t('settings.reportsharingapprovals.cancel.button')}
        cancelButtonText={t('common.cancel.button')}
        onConfirm={page.cancelRequest}
        {...IDs.confirmation}
      />
    </ScreenWrapper>
  );
}
