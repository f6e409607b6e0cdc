import { reachable } from '../../network/reachable';

const arrivals = new Map<string, Promise<void>>();

function addToPage(address: string, id: string) {
  const script = document.createElement('script');
  script.id = id;
  const arrival = new Promise<void>((resolve, reject) => {
    script.onload = () => resolve();
    script.onerror = () => {
      // The next try gets another one.
      arrivals.delete(address);
      script.remove();
      reject(new Error(`The script ${address} hasn’t loaded`));
    };
  });
  script.src = reachable(address);
  document.head.append(script);
  return arrival;
}

/** Runs another firm's script in the page, once; its element gets the id. */
export function loadScript(address: string, id = ''): Promise<void> {
  const arrival = arrivals.get(address) ?? addToPage(address, id);
  arrivals.set(address, arrival);
  return arrival;
}
