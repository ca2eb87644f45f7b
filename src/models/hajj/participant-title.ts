/*
 * Holds the three titles a pilgrim can have, with their labels, and translates a lender's title
 * into one of them.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';
import { InvestorTitle } from '../people/investor-title';

export type ParticipantTitle = 'mr' | 'mrs' | 'ms';

export const participantTitles = new EnumOptions(
  [new EnumOption('mr', 'Bapak'), new EnumOption('mrs', 'Ibu'), new EnumOption('ms', 'Nona')],
  null,
);

/**
 * Keyed by the stored title codes: 'sdri' gives 'mrs', and no code gives 'ms'. An unlisted title
 * such as 'dr' ends as null.
 */
const KNOWN: Record<string, ParticipantTitle> = {
  [InvestorTitle.SIR]: 'mr',
  [InvestorTitle.MISTER]: 'mr',
  [InvestorTitle.MADAM]: 'mrs',
  [InvestorTitle.MIS]: 'mrs',
};

/** How a lender is addressed as a pilgrim. */
export const participantTitleOf = (title?: string | null): ParticipantTitle | null => KNOWN[title ?? ''] ?? null;
