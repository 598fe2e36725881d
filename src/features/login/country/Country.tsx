/*
 * Lets the user search a list of countries, jump through it by letter and pick one. The sections
 * in state feed both the list and the letters at the edge, so an index from one fits the other. A
 * pick leaves the screen, updates the store and is saved on the device.
 */
import { useRef, useState } from 'react';
import { showToast } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { popRoute } from '@/core/routing/navigation';
import { legacyStorage } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { pressGuard } from '@/core/utils/press';
import { useTimer } from '@/ui/hooks/useTimer';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { AccountPage } from '../shared/forms/AccountPage';
import { type CountryEntry, SectionListCountry } from '../state/countries';
import { selectedCountry } from '../state/countryActions';
import { CountryList, type CountryListHandle } from './CountryList';
import { CountrySearch } from './CountrySearch';
import { fuzzyQuery } from './fuzzyQuery';
import { LetterIndex } from './LetterIndex';

declare global {
  interface RouteParams {
    SelectCountry: undefined;
  }
}

const SCROLL_DELAY = 100;

/** Where the dial code for phone numbers is chosen. */
export default function Country() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(({ countryListReducer }) => countryListReducer.data);
  const [sections, setSections] = useState(SectionListCountry);
  const list = useRef<CountryListHandle>(null);
  const scrollTimer = useTimer();

  const search = (text: string) => {
    const found = fuzzyQuery(text.trim());
    // While the text is no valid pattern, the last good result stays on screen.
    if (!found) return;
    setSections(found);
    // The new sections are not drawn yet at this point, and after an empty result there is no list
    // to scroll, so the jump to the top waits.
    scrollTimer.start(() => list.current?.showSection(0), SCROLL_DELAY);
  };
  const select = (country: CountryEntry) =>
    pressGuard.onPress(() => {
      popRoute();
      dispatch(selectedCountry(country));
      legacyStorage.saveCountryData(JSON.stringify(country));
    });
  const jumpTo = (letter: string, index: number) =>
    pressGuard.onPress(() => {
      // The letter is shown only when the list accepted the jump.
      if (list.current?.showSection(index)) showToast(letter);
    });

  return (
    <KeyboardRoom>
      <AccountPage
        title={tranlationText('选择国家/地区')}
        top={<CountrySearch onChange={search} />}
        overlays={<LetterIndex letters={sections.map(({ title }) => title)} onPress={jumpTo} />}
      >
        <CountryList ref={list} chosen={chosen} sections={sections} onSelect={select} />
      </AccountPage>
    </KeyboardRoom>
  );
}
