/*
 * Lists the entries of any object passed as the route's message, one selectable line per field,
 * with the value turned into text by valueText. Without parameters, or with an empty message, only
 * the titled page shows.
 */
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { scaleSizeW } from '@/core/utils/screen';
import { colors, textStyles } from '@/ui/theme/theme';
import { Card, SettingsPage } from '../parts/SettingsPage';

declare global {
  interface RouteParams {
    UpdateMessage: { title?: string; message?: object } | undefined;
  }
}

/**
 * Objects and arrays become JSON, and so does null, whose typeof is 'object'. JSON.stringify
 * throws on a cyclic object, which then falls back to String, giving '[object Object]' for a plain
 * one, so one odd field can't break the page.
 */
function valueText(value: unknown): string {
  try {
    return typeof value === 'object' ? JSON.stringify(value) : String(value);
  } catch {
    return String(value);
  }
}

/** The fields of a hot-update package. */
export default function UpdateMessage({ route }: ScreenProps<'UpdateMessage'>) {
  const { title, message } = route.params ?? {};
  // typeof null is 'object' too, hence the inner fallback to an empty object: Object.entries(null)
  // would throw.
  const fields = typeof message === 'object' ? Object.entries(message ?? {}) : [];
  return (
    <SettingsPage title={title || tranlationText('更新包内容')}>
      {fields.length > 0 ? (
        <Card padded style={styles.card}>
          {fields.map(([name, value]) => (
            <Text key={name} selectable style={styles.name}>
              {name}:<Text style={styles.value}>{`  ${valueText(value)}`}</Text>
            </Text>
          ))}
        </Card>
      ) : null}
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  card: { margin: scaleSizeW(24) },
  name: { ...textStyles.body, fontWeight: '700' },
  value: { fontWeight: '400', color: colors.secondary },
});
