import { isLocalRun } from '../../build/buildKeys';
import { showSystemDialog } from '../../device/standIn/systemDialog';

export function showSystemAlert(title: string, message: string, button: string): void {
  if (isLocalRun) void showSystemDialog({ title, message, buttons: [button] });
  else window.alert(`${title}\n\n${message}`);
}
