export const UPDATE_CONNECTION_STATUS = 'update_connection_status';

/** With the status before it, so that start-up can tell when the connection has come back. */
export const updateConnectionStatusAction = (
  connectionStatus: boolean,
  oldConnectionStatus: boolean,
) => ({ type: UPDATE_CONNECTION_STATUS, connectionStatus, oldConnectionStatus }) as const;
