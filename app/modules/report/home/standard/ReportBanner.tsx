import { LinearGradient } from 'expo-linear-gradient';
import { GeneCardBanner } from './GeneCardBanner';

export const ReportBanner = () => (
  <LinearGradient colors={['#fff', 'rgba(255, 255, 255, 0)']} style={{ paddingTop: 4 }}>
    <GeneCardBanner />
  </LinearGradient>
);
