/*
 * Shows a user's titles through the host's view or its replacement, and falls back to plain labels
 * when there are no titles. The titles travel down as one JSON text, and the view answers with its
 * height. That height is kept in state and styles the same view, so a first render at height 0 is
 * followed by one at full size.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { MedalsWall } from './MedalsWall';

export interface RoleTitle {
  text?: string;
  type?: string | number;
  /**
   * Other fields are kept and reach the host's view in the JSON text.
   */
  [field: string]: unknown;
}

export interface RoleViewProps {
  titles?: readonly RoleTitle[] | null;
  /** Labels in the user's own words, for users without titles. */
  roleList?: readonly string[] | null;
  large?: boolean;
  /** A heading stands above the titles. */
  newMode?: boolean;
  updateCount?: number;
  /** Further entries for the host's view, such as `singleHeight`: the height of one row in whole points. */
  extra?: { [name: string]: unknown };
  customStyle?: StyleProp<ViewStyle>;
  /** Of the heading. */
  mode?: string;
}

/** A user's titles. The host draws them and tells how high they are; until then they take no room. */
export function RoleView(props: RoleViewProps) {
  const {
    titles,
    roleList,
    large = false,
    newMode = true,
    updateCount = 1,
    extra,
    customStyle,
    mode,
  } = props;
  // The hook stands before the early return because React needs the same hooks in each render,
  // with titles or without.
  const [height, setHeight] = useState(0);
  // Titles win over labels when both are given. With neither, nothing is drawn, not even the
  // heading.
  if (!titles?.length) return roleList?.length ? <OwnLabels labels={roleList} large={large} /> : null;

  // The layout uses the exact width, while the JSON text carries it cut to a whole number.
  const width = scaleSizeW(large ? 690 : 480);
  const HostWall = hostView('RNMedalsView') ?? MedalsWall;
  // `extra` is spread last, so an entry named `width` or `updateCount` replaces the one given
  // here. `customStyle` likewise comes last and can override the size, including the reported
  // height.
  return (
    <>
      {newMode ? <HeaderTitle title="挂牌墙" mode={mode} /> : null}
      <HostWall
        initMedals={JSON.stringify({ titles, width: Math.trunc(width), updateCount, ...extra })}
        onMeasureMedalsResult={({ nativeEvent }) => setHeight(nativeEvent.height)}
        style={[styles.wall, { width, height }, !large && styles.smallWall, customStyle]}
      />
    </>
  );
}

/**
 * Given out by position and repeated after four: index 4 gets the first colour again.
 */
const labelColors = ['#F5A623', '#878FFF', '#F8C31C', '#9013FE'];

/**
 * Empty labels are skipped while mapping and not filtered out beforehand, so the later ones keep
 * their index and thus their colour.
 */
function OwnLabels({ labels, large }: { labels: readonly string[]; large: boolean }) {
  const look = large ? largeLabels : smallLabels;
  return (
    <View style={look.row}>
      {labels.map((text, index) =>
        text ? (
          <View
            key={index}
            style={[look.label, { backgroundColor: labelColors[index % labelColors.length] }]}
          >
            <Text numberOfLines={1} style={look.text}>
              {text}
            </Text>
          </View>
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wall: { alignSelf: 'center' },
  smallWall: { marginBottom: scaleSizeW(6) },
});

/**
 * Has the same three keys as `smallLabels`, since `OwnLabels` picks one whole sheet and reads
 * `row`, `label` and `text` from it.
 */
const largeLabels = StyleSheet.create({
  row: {
    width: scaleSizeW(690),
    marginTop: scaleSizeW(20),
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
  },
  label: {
    height: scaleSizeW(40),
    marginHorizontal: scaleSizeW(10),
    marginVertical: scaleSizeW(8),
    paddingHorizontal: scaleSizeW(15),
    justifyContent: 'center',
    borderRadius: scaleSizeW(24),
  },
  text: { fontSize: setSpText(23), color: '#fff' },
});

const smallLabels = StyleSheet.create({
  row: { width: scaleSizeW(480), flexDirection: 'row', flexWrap: 'wrap' },
  label: {
    height: 15,
    marginRight: 5,
    marginTop: 4,
    paddingHorizontal: 6,
    justifyContent: 'center',
    borderRadius: 8,
  },
  text: { fontSize: setSpText(16), color: '#fff' },
});
