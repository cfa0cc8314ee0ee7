/*
 * Starts device activations, lists and removes device bindings, and opens the session that follows
 * a PIN login. The state lives in the world: an activation is stored under a random code and
 * reported as successful once its isDone is set, and a login flow is taken out by its id when its
 * result is asked for. The refusals here all use TRY_AGAIN, so the answer does not tell which
 * check failed.
 */
import { randomUUID } from 'node:crypto';

import type {
  ActivationStatusRequest,
  ActivationStatusResponse,
  ActivationTokenRequest,
  ActivationTokenResponse,
  DeleteAllDevicesRequest,
  DeviceInfoRequest,
  DeviceInfoResponse,
  LoginStatusRequest,
  LoginStatusResponse,
} from '@/features/auth/secureSdkTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';
import { bindingsOf, removeBindings, type DeviceData } from '../world/bindings';
import { fullName } from '../world/members';
import { openSession } from '../world/world';

const { SecureSdkAuth: paths } = Endpoints;

const ACTIVATION_MS = 10 * 60_000;
/**
 * How long a device's last check of its binding vouches for a "forget me" request.
 */
const FRESH_CHECK_MS = 30_000;

const TRY_AGAIN = refused('E033', 'Lütfen işleminizi tekrar deneyiniz.', 'Please try your transaction again.');

export function secureSdkRoutes(api: Api) {
  api.member<ActivationTokenRequest & DeviceData, ActivationTokenResponse>(
    paths.CreateActivationToken,
    ({ body: { pinTalepTuru, udUUID, udModel, udOS, udOSVersion }, member, world }) => {
      const aktivasyonKodu = randomUUID();
      // Nothing is bound at this point: the entry records who asked, from which device, and until
      // when the code counts. An expired password overrides the PIN type that the device asked
      // for.
      world.activations.set(aktivasyonKodu, {
        member,
        device: { udUUID, udModel, udOS, udOSVersion },
        pinRequestType: member.passwordExpired ? 'PIN_EXPIRED' : pinTalepTuru,
        expiresAt: Date.now() + ACTIVATION_MS,
        isDone: false,
      });
      return { ...accepted, aktivasyonKodu };
    },
  );

  api.member<ActivationStatusRequest, ActivationStatusResponse>(
    paths.CheckActivationStatus,
    ({ body, member, world }) => {
      const activation = world.activations.get(body.aktivasyonKodu);
      // Members are compared as objects, so a finished activation of somebody else is refused just
      // like an unknown code.
      return activation?.isDone && activation.member === member
        ? { ...accepted, isimSoyisim: fullName(member) }
        : TRY_AGAIN;
    },
  );

  // "Forget me" on the login screen has no session: it must come from the bound device, which has just proved itself.
  api.open<DeleteAllDevicesRequest & DeviceData, ApiResponseEnvelope>(
    paths.DeleteAllDevices,
    ({ body, session, world }) => {
      const member = world.members.find(it => it.memberNo === body.uyeId);
      if (!member) return TRY_AGAIN;
      const isLoggedIn = session?.stage === 'loggedIn' && session.member === member;
      // One matching device is enough. A binding without a check counts as checked at 0, in 1970,
      // and so fails; a check 29 seconds ago passes, one exactly 30 seconds ago does not.
      const isVouchedFor = bindingsOf(world, member).some(
        ({ device, checkedAt = 0 }) => device.udUUID === body.udUUID && Date.now() - checkedAt < FRESH_CHECK_MS,
      );
      if (!isLoggedIn && !isVouchedFor) return TRY_AGAIN;
      removeBindings(world, member);
      return accepted;
    },
  );

  api.open<LoginStatusRequest, LoginStatusResponse>(paths.CheckLoginStatus, ({ body, world, reply }) => {
    const flow = world.loginFlows.get(body.akisId);
    if (!flow) return TRY_AGAIN;
    // Deleted before the session opens, so that a flow id works once: a second request with it
    // gets TRY_AGAIN.
    world.loginFlows.delete(body.akisId);
    const { member, binding } = flow;
    // The binding may have been removed since the PIN was accepted, hence the second look in
    // world.bindings. An unknown device or an expired password still gets a session, but one that
    // awaits its OTP.
    const isProven = binding !== undefined && world.bindings.includes(binding) && !member.passwordExpired;
    reply.header('Authorization', openSession(world, member, isProven ? 'loggedIn' : 'awaitingOtp').token);
    return { ...accepted, durum: member.passwordExpired ? 'PIN_EXPIRED' : 'BASARILI', uyeId: member.memberNo };
  });

  // The ids are positions counted from 1, not stored keys, and the member's first entry in
  // world.bindings is shown as the primary device.
  api.member<DeviceInfoRequest, DeviceInfoResponse>(paths.GetUserDeviceInfo, ({ member, world }) => ({
    ...accepted,
    cihazlar: bindingsOf(world, member).map(({ device, boundAt }, index) => ({
      id: index + 1,
      isim: device.udOS,
      model: device.udModel,
      versiyon: device.udOSVersion,
      olusturulmaTarihi: boundAt.toISOString(),
      birincilCihazMi: index === 0,
    })),
    basarisizLoginGecmisi: member.lastFailedLogin ? [{ loginTarihi: member.lastFailedLogin.toISOString() }] : [],
  }));
}
