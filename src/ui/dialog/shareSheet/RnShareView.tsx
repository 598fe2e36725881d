import type { List } from 'immutable';
import { useRef } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { GradientView } from '@/ui/pictures/GradientView';
import { radii } from '@/ui/theme/theme';
import { SheetFoot } from '../SheetFoot';
import { TcModal, type TcModalAnimation } from '../TcModal';
import type { SharedPost } from './shareChannels';
import { getActionSource, isOfferedFor, type ShareChannel, squareShareList } from './shareChannels';

/** A row that the user can choose; a caller's own fields come back with it. */
export interface ShareRow {
  share_channel: string;
  [field: string]: unknown;
}

export interface RnShareViewProps {
  visible?: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: () => void;
  /** Gets the row as soon as it is tapped. */
  onPress?: (row: ShareRow) => void;
  /** After the sheet has arrived or gone: with the key of the chosen row once it has gone, else with "". */
  onAnimationEnd?: (key: string, isShown: boolean) => void;
  shareTypes?: List<ShareChannel>;
  operations?: readonly ShareRow[];
  /** `item` is the post that is being shared. */
  handleData?: { item?: SharedPost } | null;
  animationType?: TcModalAnimation;
}

const noOperations: readonly ShareRow[] = [];

/** Asks how to share a post, or what to do with it. It does neither: the owner learns the choice. */
export function RnShareView(props: RnShareViewProps) {
  const { visible = false, onClose, shareTypes = squareShareList, operations = noOperations } = props;
  const post = props.handleData?.item;
  const chosen = useRef<ShareRow>(undefined);

  const choose = (row: ShareRow) => {
    chosen.current = row;
    props.onPress?.(row);
    onClose();
  };
  const endAnimation = (isShown: boolean) => {
    // A tap on the arriving sheet stops it on the way: what was chosen waits until the sheet has gone.
    const key = isShown ? '' : (chosen.current?.share_channel ?? '');
    if (!isShown) chosen.current = undefined;
    props.onAnimationEnd?.(key, isShown);
  };

  return (
    <TcModal
      visible={visible}
      onClose={onClose}
      onAnimationEnd={endAnimation}
      animationType={props.animationType}
      wrapStyle={styles.wrap}
      maskStyle={styles.mask}
    >
      <View style={styles.panel}>
        <SheetFoot />
        <Text style={styles.title}>{tranlationText('分享')}</Text>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={[styles.rows, { marginBottom: operations.length ? 0 : 15 }]}
          contentContainerStyle={styles.edges}
        >
          {shareTypes.map((channel) => (
            <Row
              key={channel.share_channel}
              label={channel.message}
              onPress={() => choose(channel as ShareChannel & ShareRow)}
            >
              <Image source={channel.image} resizeMode="contain" style={styles.channel} />
            </Row>
          ))}
        </ScrollView>
        {operations.length ? (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={[styles.rows, styles.operations]}
            contentContainerStyle={styles.edges}
          >
            {operations
              .filter(({ share_channel }) => isOfferedFor(share_channel, post))
              .map((operation) => {
                const source = getActionSource(operation.share_channel, post);
                return (
                  <Row key={operation.share_channel} label={source?.name} onPress={() => choose(operation)}>
                    <Operation icon={source?.icon} />
                  </Row>
                );
              })}
          </ScrollView>
        ) : null}
        <View style={{ height: BOTTOM_PADDING }} />
      </View>
    </TcModal>
  );
}

interface RowProps {
  label?: string;
  onPress: () => void;
  children: React.ReactNode;
}

function Row({ label = '', onPress, children }: RowProps) {
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.75} onPress={onPress} style={styles.row}>
      {children}
      <Text style={styles.label}>{tranlationText(label)}</Text>
    </TouchableOpacity>
  );
}

const operationColors = ['#CEBAFF', '#D4F9FF'];

function Operation({ icon }: { icon?: ImageSourcePropType }) {
  return (
    <GradientView colorsArray={operationColors} gradientDirection="column" style={styles.operation}>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
    </GradientView>
  );
}

const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-end' },
  mask: { backgroundColor: '#000' },
  panel: {
    width: WINDOW_WIDTH,
    backgroundColor: '#fff',
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
  },
  title: { margin: 10, fontSize: 19, textAlign: 'center', color: '#404258' },
  rows: { flexGrow: 0 },
  /** Inside the rows, so that they scroll to the very edge of the window. */
  edges: { paddingHorizontal: 5 },
  operations: { marginBottom: 10 },
  row: { minWidth: scaleSizeW(96), margin: 5, alignItems: 'center' },
  channel: { width: scaleSizeW(90), height: scaleSizeW(90) },
  operation: {
    width: scaleSizeW(90),
    height: scaleSizeW(90),
    borderRadius: scaleSizeW(45),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: scaleSizeW(40), height: scaleSizeW(40) },
  label: {
    marginTop: scaleSizeW(19),
    // A long name reaches into the gaps beside it, so that the columns of both rows stay in line.
    marginHorizontal: -scaleSizeW(10),
    fontSize: setSpText(26),
    color: '#404258',
  },
});
