import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  PanResponder,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { TextField, type TextFieldHandle } from '@/ui/controls/TextField';
import { SheetFoot } from '@/ui/dialog/SheetFoot';
import { TcModal } from '@/ui/dialog/TcModal';
import { useEvent } from '@/ui/hooks/useEvent';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import type { Topic } from '../writing/topics';
import { BrowseList, ResultList } from './TopicLists';
import { useHashtagSearch } from './useHashtagSearch';
import { useOfferedTopics } from './useOfferedTopics';

interface HashtagModalProps {
  visible: boolean;
  onClose: () => void;
  /** The owner hides the sheet and empties the search results. */
  onPressHashtag: (topic: Topic) => void;
}

const sheetTop = () => scaleSizeW(104) + NAV_PADDING;
const DRAG_TO_CLOSE = scaleSizeW(200);

/** The sheet from which a topic is picked for a post, or a new one is made. */
export function HashtagModal({ visible, onClose, onPressHashtag }: HashtagModalProps) {
  const search = useHashtagSearch();
  const newTopic = search.text.trim();
  const offered = useOfferedTopics();
  const field = useRef<TextFieldHandle>(null);

  const clearAndClose = () => {
    onClose();
    search.clear();
  };
  const { offset, panHandlers } = useSheetDrag(clearAndClose);
  const pick = useThrottle((topic: Topic) => {
    search.clear();
    onPressHashtag(topic);
    offered.remember(topic);
  }, 2000);

  return (
    <TcModal
      visible={visible}
      onClose={onClose}
      onAnimationEnd={(shown) => (shown ? field.current?.focus() : offset.setValue(0))}
      wrapStyle={styles.wrap}
      style={{ flex: 1, marginTop: sheetTop() }}
    >
      <Animated.View style={[styles.sheet, { transform: [{ translateY: offset }] }]}>
        <SheetFoot />
        <View style={styles.bar} {...panHandlers}>
          <View style={styles.grab} />
          <Text style={textStyles.title}>{tranlationText('添加话题')}</Text>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => {
              clearAndClose();
              search.hideWarning();
            }}
            style={styles.close}
          >
            <Text style={textStyles.body}>{tranlationText('关闭')}</Text>
          </TouchableOpacity>
        </View>
        <View style={styles.searchRow}>
          <View style={styles.search}>
            <Text style={styles.glyph}>{iconGlyphs.search}</Text>
            <TextField
              ref={field}
              value={search.text}
              placeholder={tranlationText('添加话题可以获得更多动态')}
              placeholderTextColor={colors.quiet}
              returnKeyType="search"
              clearButtonMode="unless-editing"
              onChangeText={search.change}
              onSubmitEditing={search.submit}
              onEndEditing={search.submit}
              style={styles.field}
            />
          </View>
          <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={search.clear}>
            <Text style={[textStyles.body, !search.text && styles.idle]}>{tranlationText('取消')}</Text>
          </TouchableOpacity>
        </View>
        {search.warnsOfHash ? <Text style={styles.warning}>{tranlationText('话题中不可带有#')}</Text> : null}
        {search.isSearching ? <ActivityIndicator color={colors.main} style={styles.spinner} /> : null}
        <FormScrollView parentTop={sheetTop()} contentContainerStyle={styles.lists}>
          {search.isSearching || !newTopic ? (
            <BrowseList offered={offered} onPick={pick} />
          ) : (
            <ResultList text={newTopic} onPick={pick} />
          )}
        </FormScrollView>
      </Animated.View>
    </TcModal>
  );
}

function useSheetDrag(onDraggedAway: () => void) {
  const draggedAway = useEvent(onDraggedAway);
  const [drag] = useState(() => {
    const offset = new Animated.Value(0);
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponderCapture: (_event, { dy }) => dy > 5,
      onPanResponderMove: (_event, { dy }) => offset.setValue(dy),
      onPanResponderRelease: (_event, { moveY }) =>
        moveY - sheetTop() < DRAG_TO_CLOSE ? offset.setValue(0) : draggedAway(),
      onPanResponderTerminate: () => offset.setValue(0),
    });
    return { offset, panHandlers };
  });
  return drag;
}

const INSET = scaleSizeW(30);

const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  sheet: {
    flex: 1,
    width: WINDOW_WIDTH,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  bar: { height: scaleSizeW(118), alignItems: 'center', userSelect: 'none' },
  grab: {
    width: scaleSizeW(72),
    height: scaleSizeW(10),
    marginTop: scaleSizeW(16),
    marginBottom: scaleSizeW(22),
    borderRadius: radii.round,
    backgroundColor: colors.line,
  },
  close: {
    position: 'absolute',
    left: 0,
    top: scaleSizeW(26),
    bottom: 0,
    paddingHorizontal: INSET,
    justifyContent: 'center',
  },
  searchRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(24), paddingHorizontal: INSET },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(12),
    height: scaleSizeW(72),
    paddingHorizontal: scaleSizeW(24),
    borderRadius: radii.round,
    backgroundColor: colors.page,
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(30), color: colors.quiet },
  field: { flex: 1, minWidth: 0, padding: 0, fontSize: setSpText(28), color: colors.text },
  idle: { color: colors.quiet },
  warning: { ...textStyles.note, marginTop: scaleSizeW(12), marginLeft: INSET * 2, color: colors.danger },
  spinner: { marginTop: scaleSizeW(20) },
  lists: { paddingHorizontal: INSET, paddingTop: scaleSizeW(8), paddingBottom: NAV_BOTTOM + INSET },
});
