/** A message that comes with a reply; refusals have type "error". */
export interface ServiceMessage {
  type: 'error' | 'info' | 'success';
  text: string;
}

/** A reply of the service. All fields are absent after a request that got no reply. */
export interface ApiResponse<Data = unknown> {
  data?: Data;
  message?: ServiceMessage;
  errors?: string;
}
