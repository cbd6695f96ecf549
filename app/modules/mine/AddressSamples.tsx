import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AreaPicker, type AreaPickerHandle } from '@/components/areaPicker/AreaPicker';
import { FullButton } from '@/components/FullButton';
import { AutoResizeTextInput } from '@/components/forms/AutoResizeTextInput';
import { FONT_BLACK, fonts, LINE, radii, spacing } from '@/components/tokens';
import type { AreaNode } from '@/core/api/addresses';
import { screenLayer } from '@/core/overlays/screenLayer';

/** For the gallery. */
export default function AddressSamples() {
  const post = useRef<AreaPickerHandle>(null);
  const [place, setPlace] = useState<AreaNode[]>([]);
  const [street, setStreet] = useState('');

  const showInScreen = () => {
    const layer = screenLayer.mount(
      <AreaPicker
        initShow
        title="选择所在地区"
        showAll={[false, false, true, true]}
        showOther={false}
        handleSelectSuccess={(path) => {
          setPlace(path);
          setTimeout(layer.destroy, 400);
        }}
      />,
    );
  };

  return (
    <View style={styles.list}>
      <Text style={styles.place}>{place.map(({ name }) => name).join(' ') || '未选择'}</Text>
      <FullButton type="emphasis" handlePress={() => post.current?.show()}>
        收件地区
      </FullButton>
      <FullButton type="emphasis" handlePress={showInScreen}>
        出生地
      </FullButton>
      <AreaPicker
        ref={post}
        inModal={false}
        level={3}
        showAbroad={false}
        showOther={false}
        showHmt={false}
        handleSelectSuccess={setPlace}
      />
      <AutoResizeTextInput
        value={street}
        onChangeText={setStreet}
        placeholder="详细地址"
        minHeight={44}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  place: { ...fonts.regular, fontSize: 16, color: FONT_BLACK, textAlign: 'center' },
  field: { borderWidth: StyleSheet.hairlineWidth, borderColor: LINE, borderRadius: radii.button },
});
