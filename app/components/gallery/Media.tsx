import { StyleSheet, View } from 'react-native';
import { environment } from '@/core/environment';
import { navigator } from '@/navigation/navigator';
import { FullButton } from '../FullButton';
import { VideoPlayer } from '../files/VideoPlayer';
import { spacing } from '../tokens';

const videoUri = `${environment.host}/videos/collection.mp4`;

export default function Media() {
  return (
    <View style={styles.list}>
      <VideoPlayer videoUri={videoUri} />
      <FullButton handlePress={() => navigator.push('components/video-player', { videoUri })}>
        视频页面
      </FullButton>
      <FullButton
        handlePress={() =>
          navigator.push('basis/pdf-viewer', {
            uri: `${environment.host}/documents/report.pdf`,
            title: '基因检测报告',
          })
        }
      >
        PDF 文档
      </FullButton>
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.md } });
