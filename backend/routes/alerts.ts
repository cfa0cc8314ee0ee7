/*
 * Serves a member's alert settings, saves them and reports which thresholds are met now. Saved
 * rules live on the member; findings are worked out on each request from current finances and the
 * newest report, and are not stored. The two routes that take an alert id first compare it with
 * the one derived from the member number, and refuse the request if they differ.
 */
import dayjs from 'dayjs';

import { THRESHOLD_TYPES, type ThresholdKey } from '@/features/alerts/alertTypes';
import type * as Wire from '@/features/alerts/alertTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';
import { newRuleId } from '../world/alerts';
import type { Member } from '../world/members';
import { newestReport } from '../world/reports';

const { Alert } = Endpoints;

const NOT_THEIRS = refused('U404', 'Uyarı kaydınız bulunamadı.', 'Your alert settings could not be found.');

/**
 * Derived and not stored: member number 42 gives 800042.
 */
const alertIdOf = ({ memberNo }: Member) => 800_000 + memberNo;

/**
 * Rounds the total to two decimals, so 0.1 + 0.2 gives 0.3 without a floating-point tail.
 */
const sum = (amounts: number[]) => Math.round(100 * amounts.reduce((total, amount) => total + amount, 0)) / 100;

function figuresOf(member: Member): Record<ThresholdKey, number | undefined> {
  const { cards = [], loans = [], overdrafts = [], commercial } = member.finances;
  const report = newestReport(member);
  const companyLines = commercial ? [commercial.cash, commercial.nonCash] : [];
  // Loans are missing here because they count towards the debt but not towards the limit.
  const lines = [...[...cards, ...overdrafts].filter(({ isClosed }) => !isClosed), ...companyLines];
  return {
    BORC: sum([...lines, ...loans].map(({ debt }) => debt)),
    LIMIT: sum(lines.map(({ limit }) => limit)),
    KREDI: report?.scores.at(-1),
  };
}

/** A threshold has a result while its comparison holds. A debt above it counts as a change for the worse. */
function findingOf(member: Member, key: ThresholdKey): Wire.AlertResult[] {
  const rule = member.alertRules[key];
  const figure = figuresOf(member)[key];
  // Without a rule, or without any report to take a score from, there is nothing to compare.
  if (!rule || figure === undefined) return [];

  const threshold = Number(rule.kriterDegeri);
  const { under, equal, over } = THRESHOLD_TYPES[key];
  // The sign of the difference, -1, 0 or 1, becomes index 0, 1 or 2. A figure of 900 against 1000
  // picks the under type, and the rule yields a result only if it has that type.
  if (rule.uyariTurId !== [under, equal, over][Math.sign(figure - threshold) + 1]) return [];

  // The deviation in percent of the threshold, with 100 standing in when the threshold is 0 and
  // division is impossible. A debt of 1200 against 1000 gives 20, which is sent as -20.
  const change = threshold ? Math.round((100 * (figure - threshold)) / threshold) : 100;
  const found = { kriterDegeri: threshold, hesaplananDeger: figure, oran: key === 'BORC' ? -change : change };
  return [{ uyariTurId: rule.uyariTurId, uretimTarihi: dayjs().format(), uyariSorguSonucTemp: found }];
}

export function alertRoutes(api: Api) {
  api.member<void, Wire.AlertConfiguration>(Alert.NoticeQuery, ({ member }) => ({
    ...accepted,
    uyariId: alertIdOf(member),
    email1Status: '1',
    smsStatus: '0',
    uyariTanimDetaylari: member.alertRules,
  }));

  api.member<Wire.AlertSet, ApiResponseEnvelope>(Alert.NoticeSaveUpdate, ({ member, body }) => {
    if (body.uyariId !== alertIdOf(member)) return NOT_THEIRS;
    const rules = Object.entries(body.uyariTanimDetaylari ?? {});
    // The submitted rules replace the whole set, so a key left out is removed. Rules that already
    // carry an id keep it, and the others get a new one.
    member.alertRules = Object.fromEntries(
      rules.map(([key, rule]) => [key, { ...rule, uyariDetayId: rule.uyariDetayId || newRuleId() }]),
    );
    return accepted;
  });

  api.member<Wire.AlertResultsRequest, Wire.AlertResultsResponse>(Alert.ResultWatch, ({ member, body }) => {
    if (body.uyariId !== alertIdOf(member)) return NOT_THEIRS;
    // Stored notices come first in the reply, followed by at most one finding per key in this
    // order.
    const findings = (['BORC', 'LIMIT', 'KREDI'] as const).flatMap(key => findingOf(member, key));
    return { ...accepted, uyariSonucList: [...member.alertNotices, ...findings] };
  });
}
