/*
 * Lets the user change the colour of the selected slot, with four sliders and, for frames that
 * carry text, a second tab of text colours. It is controlled: values come in through the edit, and
 * each touch goes out through onSlide or onChooseTextColor for the parent to turn into a new edit.
 * The one state kept here is whether a slider is held, which locks the pager meanwhile.
 */
import { memo, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { DecorColor, DecorItem, TextColorStyle } from '@/core/platform/hostTypes';
import { scaleSizeW } from '@/core/utils/screen';
import { Slider } from '@/ui/controls/Slider';
import { GradientView } from '@/ui/pictures/GradientView';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { colors, radii, shadows, textStyles } from '@/ui/theme/theme';
import {
  BASE_SLOT,
  checkSupportTextColor,
  type Edit,
  isSameTextColor,
  textLayoutStylesOf,
} from './decorColors';
import { PlateTabs } from './PlateTabs';

/**
 * Height of one slider row in design units; four of them make an area of 464.
 */
const ROW = 116;
/**
 * The order is tied to renderPage below: page 0 holds the sliders, page 1 the text colours.
 */
const tabs = ['头像框颜色', '文字颜色'];

/**
 * The hue scale begins and ends in the same colour because -180 and 180 are the same point on the
 * colour circle. On the other three the middle colour sits at 50, the neutral value. The literal
 * types from "as const" let a channel index the colour directly.
 */
const scales = [
  {
    channel: 'hue',
    label: '色調',
    min: -180,
    max: 180,
    colours: ['#4FE3E3', '#5C7CFF', '#EF58FF', '#FF5D73', '#FFE05C', '#5CE27A', '#4FE3E3'],
  },
  { channel: 'r', label: '红', min: 0, max: 100, colours: ['#4FE3E3', '#ECEBF4', '#FF5D73'] },
  { channel: 'g', label: '绿', min: 0, max: 100, colours: ['#EF58FF', '#ECEBF4', '#3FD476'] },
  { channel: 'b', label: '蓝', min: 0, max: 100, colours: ['#FFD84D', '#ECEBF4', '#4D7CFF'] },
] as const;

interface ColorEditorProps {
  item: DecorItem;
  edit: Edit;
  /**
   * The value is on the slider's own scale. For green that is the displayed 0 to 100, not the
   * compressed number that is stored.
   */
  onSlide: (channel: keyof DecorColor, value: number) => void;
  onChooseTextColor: (textColor: TextColorStyle) => void;
}

export function ColorEditor({ item, edit, onSlide, onChooseTextColor }: ColorEditorProps) {
  // This hook has to stay above the early return, or the order of hooks would change when the user
  // moves to or from the base slot.
  const [isSliding, setSliding] = useState(false);
  // The base slot has nothing to edit. The empty view keeps the height, so the buttons below don't
  // jump.
  if (edit.using === BASE_SLOT) return <View style={styles.area} />;

  // Green is shown from displayedG because the stored value is too coarse to lead back: 51 and 52
  // are both stored as 51, so a thumb placed from it would slip from 52 to 51.
  const shown = { ...edit.color, g: edit.displayedG };
  const sliders = (
    <ScrollView contentContainerStyle={styles.rows}>
      {scales.map((scale) => (
        <SliderRow
          key={scale.channel}
          scale={scale}
          value={shown[scale.channel]}
          onSlide={onSlide}
          onHold={setSliding}
        />
      ))}
    </ScrollView>
  );
  if (!checkSupportTextColor(item)) return <View style={styles.area}>{sliders}</View>;
  // While a slider is held the pager is locked, so that a sideways drag moves the thumb and
  // doesn't turn the page.
  return (
    <View style={[styles.area, styles.withTabs]}>
      <PagedTabView
        tabs={tabs}
        locked={isSliding}
        renderTabBar={({ activeTab, goToPage }) => (
          <PlateTabs tabsArray={tabs} selectedIndex={activeTab} goToPage={goToPage} />
        )}
        renderPage={(page) =>
          page === 0 ? (
            sliders
          ) : (
            <TextColors item={item} chosen={edit.textColor} onChoose={onChooseTextColor} />
          )
        }
      />
    </View>
  );
}

interface SliderRowProps extends Pick<ColorEditorProps, 'onSlide'> {
  scale: (typeof scales)[number];
  value: number;
  onHold: (isHeld: boolean) => void;
}

/**
 * Memoised so that moving one channel leaves the other rows alone: their value is unchanged, scale
 * is a module constant and onHold a state setter. It works only while onSlide keeps its identity
 * too.
 */
const SliderRow = memo(({ scale, value, onSlide, onHold }: SliderRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{tranlationText(scale.label)}</Text>
    <Slider
      accessibilityLabel={tranlationText(scale.label)}
      width={scaleSizeW(460)}
      value={value}
      minimumValue={scale.min}
      maximumValue={scale.max}
      step={1}
      thumbSize={scaleSizeW(44)}
      minimumTrackTintColor="transparent"
      maximumTrackTintColor="transparent"
      onValueChange={(next) => onSlide(scale.channel, next)}
      onSlidingStart={() => onHold(true)}
      onSlidingComplete={() => onHold(false)}
      style={styles.slider}
    >
      <GradientView colorsArray={scale.colours} style={styles.scale} />
    </Slider>
    <Text style={[styles.label, styles.value]}>{value}</Text>
  </View>
));

interface TextColorsProps {
  item: DecorItem;
  /**
   * When undefined, no swatch is ticked.
   */
  chosen?: TextColorStyle;
  onChoose: (textColor: TextColorStyle) => void;
}

/**
 * The swatches come in the order of textLayoutStylesOf, the default style first, and their spoken
 * labels count from 1. A swatch is ticked by layout and style id, not by its colour, so two styles
 * of the same colour stay distinct.
 */
const TextColors = memo(({ item, chosen, onChoose }: TextColorsProps) => (
  <ScrollView contentContainerStyle={styles.swatches}>
    {textLayoutStylesOf(item).map((textColor, index) => (
      <Pressable
        key={textColor.style_id}
        accessibilityRole="radio"
        accessibilityLabel={tranlationText(`文字颜色${index + 1}`)}
        aria-checked={isSameTextColor(textColor, chosen)}
        onPress={() => onChoose(textColor)}
        style={[styles.swatch, { backgroundColor: textColor.color }]}
      >
        {isSameTextColor(textColor, chosen) ? (
          <Image source={require('@assets/img/avatar/tick.png')} style={styles.tick} />
        ) : null}
      </Pressable>
    ))}
  </ScrollView>
));

/**
 * The area may shrink below its full height. The rows then close up from 116 to 76 units each, and
 * the list scrolls once less than 304 is left. The extra 96 with tabs is the height of the
 * PlateTabs bar.
 */
const styles = StyleSheet.create({
  area: { height: scaleSizeW(4 * ROW), flexShrink: 1 },
  withTabs: { height: scaleSizeW(4 * ROW + 96) },
  rows: { flexGrow: 1 },
  /** On a short screen the rows move together before they scroll. */
  row: {
    flexGrow: 1,
    minHeight: scaleSizeW(76),
    paddingHorizontal: scaleSizeW(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { ...textStyles.body, width: scaleSizeW(80), color: colors.strong },
  value: { textAlign: 'right', fontWeight: '600', color: colors.deep },
  slider: { height: scaleSizeW(72) },
  scale: { height: scaleSizeW(20), borderRadius: radii.round },
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSizeW(32), padding: scaleSizeW(44) },
  swatch: {
    width: scaleSizeW(104),
    height: scaleSizeW(104),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    borderWidth: scaleSizeW(4),
    borderColor: colors.line,
    ...shadows.card,
  },
  tick: { width: scaleSizeW(48), height: scaleSizeW(48) },
});
