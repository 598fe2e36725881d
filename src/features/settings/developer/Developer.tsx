/*
 * Builds the settings page for developers from cards that each run on their own. The title and the
 * engine line stand outside DeveloperGate, so everybody sees them, while the switch, host, page
 * and tool cards mount only once the gate lets them through. Their mount effects, such as storage
 * reads, therefore don't run on a locked page. The administrator switch shows the store's value,
 * and a change goes through onAdmValueChange, which updates both store and storage.
 */
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { platformName } from '@/core/platform/system';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { textStyles } from '@/ui/theme/theme';
import { Card, CardList, SettingsPage } from '../parts/SettingsPage';
import { SwitchRow } from '../parts/SwitchRow';
import { DeveloperGate } from './DeveloperGate';
import { onAdmValueChange } from './developerAccess';
import { HostChoice, PageTester } from './HostTools';
import { ToolRows } from './ToolRows';

declare global {
  interface RouteParams {
    Developer: undefined;
  }
}

/**
 * Worked out once when the module loads; an engine without the HermesInternal global is shown
 * under the general name 'JavaScript'.
 */
const ENGINE = 'HermesInternal' in globalThis ? 'Hermes' : 'JavaScript';

/** The tools of the service's own staff and testers. */
export default function Developer() {
  const dispatch = useAppDispatch();
  const administrator = useAppSelector(({ configReducer }) => configReducer.administrator);
  return (
    <SettingsPage title={tranlationText('开发者模式')}>
      <CardList>
        <Text style={styles.engine}>{tranlationText(`当前-${platformName()}-RN-引擎:${ENGINE}`)}</Text>
        <DeveloperGate>
          <Card>
            <SwitchRow
              title={tranlationText('开启管理员模式')}
              value={administrator}
              onValueChange={(value) => dispatch(onAdmValueChange(value))}
            />
          </Card>
          <HostChoice />
          <PageTester />
          <ToolRows />
        </DeveloperGate>
      </CardList>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ engine: { ...textStyles.note, textAlign: 'center' } });
