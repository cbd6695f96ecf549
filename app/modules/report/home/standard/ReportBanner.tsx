import { LinearGradient } from 'expo-linear-gradient';
import { PURE_WHITE } from '@/components/tokens';
import { GeneCardBanner } from './GeneCardBanner';

export const ReportBanner = () => (
  <LinearGradient colors={[PURE_WHITE, 'rgba(255, 255, 255, 0)']} style={{ paddingTop: 4 }}>
    <GeneCardBanner />
  </LinearGradient>
);
