export const restart = (): void => location.reload();
