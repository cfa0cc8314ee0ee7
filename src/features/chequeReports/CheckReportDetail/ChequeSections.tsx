/*
 * Puts the tables made by `readCheckReport` under their headings, in the order of the page.
 * General information, presented cheques and open cheques have their rows in every report, with
 * dashes for what is unknown. The other six may be `undefined`, and that has to reach `Section`
 * unchanged. Most of the work is done by the cards; only the periods lead on, to a screen of their
 * own.
 */
import { ReportRow } from '@/features/reports/reportPage/ReportRow';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { SummaryPeriod } from '../summaryPeriods';
import { CautiousCheckItem } from './CautiousCheckItem';
import type { ChequeTables } from './readCheckReport';
import { Section } from './Section';
import { SECTION_TEXTS } from './sectionTexts';
import { BankList, CheckAmountCard, CheckStatSummaryCard, CheckStatsCard, GeneralInfo } from './TableCards';

/**
 * Serves both as the translation key and as the name in the heading's identifiers, so a change
 * alters both.
 */
const GENERAL = 'financialreports.generalcheckinfo';

/**
 * Sends the whole period along, since the next screen loads nothing. A period with an empty name
 * is `-` in the list but gets a general title there.
 */
const openPeriod = (period: SummaryPeriod) =>
  navigate(ScreenNames.CheckInfoSummary, { periodName: period.name || 'Çek Bilgileri', currentData: period });

/** The nine tables of a cheque report. */
export function ChequeSections({ tables }: { tables: ChequeTables }) {
  const { t } = useAppTranslation();

  // The `?.` before `map` matters: a missing table stays `undefined`, for which `Section` says
  // that no data came, while an empty one becomes `[]` and can get the section's own words. With
  // `[]` as a fallback, a missing table would read as a drawer without cheques.
  return (
    <>
      <Section title={t(GENERAL)} names={[GENERAL]}>
        <GeneralInfo rows={tables.general} />
      </Section>
      <Section {...SECTION_TEXTS.presented}>
        {tables.presented.map(card => (
          <CheckStatSummaryCard key={card.title} {...card} />
        ))}
      </Section>
      <Section {...SECTION_TEXTS.drawnAmounts}>
        {tables.drawnAmounts?.map((amounts, index) => (
          <CheckAmountCard key={index} {...amounts} />
        ))}
      </Section>
      <Section {...SECTION_TEXTS.periods}>
        {tables.periods?.map((period, index) => (
          <ReportRow key={index} text={period.name || '-'} onPress={() => openPeriod(period)} />
        ))}
      </Section>
      <Section {...SECTION_TEXTS.open}>
        <CheckStatsCard items={tables.open} />
      </Section>
      <Section {...SECTION_TEXTS.postDated}>
        {tables.postDated?.map((card, index) => (
          <CheckStatSummaryCard key={index} {...card} />
        ))}
      </Section>
      <Section {...SECTION_TEXTS.banks}>{tables.banks && <BankList names={tables.banks} />}</Section>
      {(['backWritten', 'precautionary'] as const).map(kind => (
        <Section key={kind} {...SECTION_TEXTS[kind]}>
          {tables[kind]?.map((cheque, index) => (
            <CautiousCheckItem key={index} data={cheque} />
          ))}
        </Section>
      ))}
    </>
  );
}
