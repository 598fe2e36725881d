import { type CountrySection, SectionListCountry } from '../state/countries';

/**
 * The sections with what the text matches: a whole section by its letter, single countries by name or dial code.
 * Nothing for a text that is no pattern, such as a half-typed "(".
 */
export function fuzzyQuery(text: string): readonly CountrySection[] | undefined {
  if (!text) return SectionListCountry;
  let pattern: RegExp;
  try {
    pattern = new RegExp(text, 'i');
  } catch {
    return undefined;
  }
  return SectionListCountry.map((section) =>
    pattern.test(section.title)
      ? section
      : { ...section, data: section.data.filter(({ n, c }) => pattern.test(n) || pattern.test(c)) },
  ).filter(({ data }) => data.length > 0);
}
