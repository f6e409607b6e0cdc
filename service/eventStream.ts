/**
 * Turns a subscription into a server-sent event response, subscribing when the stream starts and
 * unsubscribing when the reader cancels.
 */
type Listen<Message> = (listener: (message: Message) => void) => () => void;

/** A page that stays connected gets each message as it is sent. */
export function eventStream<Message>(listen: Listen<Message>) {
  const encoder = new TextEncoder();
  let stop: () => void = () => {};
  const stream = new ReadableStream<Uint8Array>({
    start(controller) {
      // A line that starts with a colon is a comment, so the page receives no message from it.
      controller.enqueue(encoder.encode(': listening\n\n'));
      stop = listen((message) => {
        controller.enqueue(encoder.encode(`data: ${JSON.stringify(message)}\n\n`));
      });
    },
    cancel: () => stop(),
  });
  return new Response(stream, {
    headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-store' },
  });
}
