/*
 * Looks up a language code in one table of flag components and renders the match at the given
 * size. The code must match exactly, so "en-US" finds nothing, and some codes share a component,
 * as "fil" and "ph" do.
 */
import * as arms from './armsFlags';
import * as emblems from './emblemFlags';
import * as plain from './plainFlags';

/**
 * A `Map`, since a plain object would answer "constructor" with an inherited function.
 */
const flags = new Map(
  Object.entries({
    bg: plain.FlagBG,
    ca: plain.FlagCA,
    cs: plain.FlagCS,
    da: plain.FlagDA,
    de: plain.FlagDE,
    el: plain.FlagGR,
    en: plain.FlagEN,
    es: arms.FlagES,
    et: plain.FlagET,
    fi: plain.FlagFI,
    fil: emblems.FlagPH,
    fr: plain.FlagFR,
    hi: emblems.FlagIN,
    hr: arms.FlagHR,
    hu: plain.FlagHU,
    id: plain.FlagID,
    in: emblems.FlagIN,
    it: plain.FlagIT,
    ja: emblems.FlagJA,
    km: arms.FlagKM,
    ko: emblems.FlagKR,
    lt: plain.FlagLT,
    lv: plain.FlagLV,
    ms: emblems.FlagMS,
    nl: plain.FlagNL,
    no: plain.FlagNO,
    ph: emblems.FlagPH,
    pl: plain.FlagPL,
    pt: arms.FlagPT,
    ro: plain.FlagRO,
    ru: plain.FlagRU,
    sk: arms.FlagSK,
    sv: plain.FlagSV,
    th: plain.FlagTH,
    tr: emblems.FlagTR,
    uk: plain.FlagUK,
    vi: emblems.FlagVI,
    zh: emblems.FlagZH,
  }),
);

/** The flag of a language, centred at 4:3 in a box of the given size; null when the language has none. */
export function getFlagForLang(code: string, width: number, height: number) {
  // Capitalised, as JSX takes a lower-case name for a built-in element.
  const Flag = flags.get(code);
  return Flag ? <Flag width={width} height={height} /> : null;
}
