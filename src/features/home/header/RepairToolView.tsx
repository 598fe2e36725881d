import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';

const entries = [
  {
    module: analyticsEvents.MODULE_FEEDBACK,
    label: '用户反馈',
    icon: require('@assets/img/home/repair_feedback.png'),
  },
  {
    module: analyticsEvents.MODULE_NETWORK_DIAGNOSTICS,
    label: '网络诊断',
    icon: require('@assets/img/home/repair_network.png'),
  },
];

/** Help for a tourist who may have failed to sign in. */
export function RepairToolView({ onClick }: { onClick: (module: string) => void }) {
  return (
    <View style={styles.row}>
      {entries.map(({ module, label, icon }) => (
        <TouchableOpacity
          key={module}
          accessibilityRole="button"
          onPress={() => onClick(module)}
          style={styles.pill}
        >
          <Image source={icon} style={styles.icon} />
          <Text style={styles.label}>{tranlationText(label)}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pill: {
    minWidth: scaleSizeW(170),
    height: scaleSizeW(60),
    marginHorizontal: scaleSizeW(5),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(6),
    borderRadius: scaleSizeW(30),
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
  icon: { width: scaleSizeW(36), height: scaleSizeW(36) },
  label: { fontSize: setSpText(24), fontWeight: '600', color: '#7c5eff' },
});
