/*
 * Offers the greeting cards in a sheet at the bottom of the screen, as a row that scrolls
 * sideways. The marked card is the one last tapped or, before any tap, the first of the list. Both
 * buttons report through `onClick` together with the marked card, and it is the caller who then
 * closes the sheet by changing `visible`.
 */
import type { List } from 'immutable';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { SheetFoot } from '@/ui/dialog/SheetFoot';
import { TcModal } from '@/ui/dialog/TcModal';
import { GradientView } from '@/ui/pictures/GradientView';
import { dimmingMask, radii, textStyles } from '@/ui/theme/theme';
import type { BirthdayTheme } from '../../state/birthdayRecords';
import { ChoiceButtons } from '../ChoiceButtons';
import { priceText } from '../cardRules';
import { GoodsTile } from '../GoodsTile';
import { party } from '../look';

interface BirthdayWishesModalProps {
  list: List<BirthdayTheme>;
  visible?: boolean;
  /** There is no theme while none is on offer. */
  onClick?: (confirm: boolean, theme: BirthdayTheme | undefined) => void;
  /**
   * Reaches TcModal through `frame`. The wishes screen relies on it to release the message it
   * holds back, so it must not be dropped on the way.
   */
  onAnimationEnd?: (visible: boolean) => void;
}

const ground = ['#FFDDE9', '#FFF4F8', '#FFFFFF'];

/** The greeting cards to choose from. Only its buttons close it; the choice stays for the next opening. */
export function BirthdayWishesModal({ list, onClick, ...frame }: BirthdayWishesModalProps) {
  // Starts empty instead of with the first card, because the list may still be empty when the
  // sheet is mounted and an initial state would not follow it.
  const [currentTheme, setCurrentTheme] = useState<BirthdayTheme>();
  // Worked out on each render: with an empty list it is undefined, once cards A and B arrive it is
  // A, and after a tap on B it stays B.
  const chosen = currentTheme ?? list.first();
  // Cards are compared by `type`, not by identity, so the mark survives a reload that brings new
  // records. A theme without a price shows +0. Cancelling passes the marked card too, so a
  // receiver has to look at `confirm` first.
  return (
    <TcModal {...frame} maskStyle={dimmingMask} wrapStyle={styles.wrap}>
      <SheetFoot />
      <GradientView colorsArray={ground} gradientDirection="column" style={styles.sheet}>
        <Text style={styles.title}>{tranlationText('选择贺卡')}</Text>
        <Text style={styles.hint}>{tranlationText('每位好友僅限收到一張賀卡呦~')}</Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {list.toArray().map((theme) => (
            <GoodsTile
              key={theme.type}
              label={priceText(theme)}
              image={theme.image}
              name={theme.name}
              isChosen={theme.type === chosen?.type}
              onPress={() => setCurrentTheme(theme)}
              style={styles.card}
            >
              <View style={styles.gain}>
                <Image source={require('@assets/img/square/popular.png')} style={styles.flame} />
                <Text style={styles.gainText}>{` +${theme.price?.pop ?? 0}`}</Text>
              </View>
            </GoodsTile>
          ))}
        </ScrollView>
        <ChoiceButtons confirmText="赠送" onPress={(confirm) => onClick?.(confirm, chosen)} />
      </GradientView>
    </TcModal>
  );
}

/**
 * `flex-end` pushes the sheet to the bottom edge. The minimum height of the row keeps the sheet
 * from collapsing while there are no cards.
 */
const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-end' },
  sheet: {
    width: WINDOW_WIDTH,
    paddingTop: scaleSizeW(36),
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
  },
  title: { ...textStyles.title, textAlign: 'center', color: party.ink },
  hint: { ...textStyles.note, marginTop: scaleSizeW(6), textAlign: 'center', color: party.faint },
  cards: { minHeight: scaleSizeW(370), gap: scaleSizeW(18), padding: scaleSizeW(30) },
  card: { width: scaleSizeW(196) },
  gain: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: scaleSizeW(6),
    paddingHorizontal: scaleSizeW(16),
    borderRadius: radii.round,
    backgroundColor: party.soft,
  },
  flame: { width: scaleSizeW(20), height: scaleSizeW(23) },
  gainText: { ...textStyles.note, color: party.accent },
});
