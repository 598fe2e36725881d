import { useState } from 'react';
import { Text } from 'react-native';
import { simpleApi } from '@/core/api/simpleApi';
import { textStyles } from '@/ui/theme/theme';
import { EmbeddedHtmlView } from '@/ui/webPage/EmbeddedHtmlView';
import { pictures } from '../pictures';
import { Wide } from '../Wide';

export const title = '内嵌网页';

// The service that draws the pictures has the pages, too.
const service = pictures.broken.uri.replace(/\/no\/.*/, '');

export const examples = {
  页面消息: function Messages() {
    const [last, setLast] = useState('还没有');
    simpleApi.initHeaders(simpleApi.getHeaders(), service);
    return (
      <>
        <Wide height={440}>
          <EmbeddedHtmlView
            url="/hl/app/messages"
            navigate={(name, params) => setLast(`打开 ${name} ${JSON.stringify(params ?? {})}`)}
            onClose={(params) => setLast(`关闭 ${JSON.stringify(params)}`)}
          />
        </Wide>
        <Text style={[textStyles.note, { marginTop: 12 }]}>{last}</Text>
      </>
    );
  },
  打不开的网页: () => (
    <Wide height={220}>
      <EmbeddedHtmlView url="http://127.0.0.1:9/nothing" />
    </Wide>
  ),
};
