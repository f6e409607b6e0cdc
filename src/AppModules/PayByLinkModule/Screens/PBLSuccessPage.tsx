import { PBLSuccessScreen } from '../Components/PBLSuccessScreen';

/** Opened by its own address, which names no order. */
export default function PBLSuccessPage() {
  return <PBLSuccessScreen result="failed" />;
}
