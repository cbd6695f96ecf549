import { StyleSheet, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { textParam } from '@/core/routeParams';
import { screenMetrics } from '@/core/screenMetrics';
import { KLNavigationBar } from '../navigationBar/KLNavigationBar';
import type { NavBarRecord } from '../navigationBar/NavBarItem';
import { ACTION_BLUE } from '../tokens';
import { downloadFile } from './downloadFile';
import { KLPDFView } from './KLPDFView';
import { shareFileToWechat } from './shareFileToWechat';

const { secondaryHeaderHeight, touchBarHeight } = appConstants;
const { width, heightFix } = screenMetrics.window;

const button = (text: string, onPress: () => void): NavBarRecord => ({
  type: 'textButton',
  params: { text, onPress, buttonStyles: styles.button, textStyles: styles.buttonText },
});

/** Shows any document that a link names. */
export const PDFViewer = (props: { uri?: string; title?: string }) => {
  const uri = textParam(props.uri) ?? '';
  return (
    <View style={styles.page}>
      <KLNavigationBar
        left="back"
        middle={textParam(props.title) || uri}
        right={[
          button('分享', () => uri && shareFileToWechat({ url: uri })),
          button('下载', () => uri && downloadFile({ url: uri }).catch(() => {})),
        ]}
      />
      <KLPDFView
        width={width}
        height={heightFix - secondaryHeaderHeight - touchBarHeight}
        uri={uri}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: secondaryHeaderHeight, paddingBottom: touchBarHeight },
  button: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: screenMetrics.onePt,
    borderRadius: 4,
    borderColor: ACTION_BLUE,
  },
  buttonText: { fontSize: 11 },
});
