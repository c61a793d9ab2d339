/** Whether the navigation is answering a press of the back button right now. */
export function isBackButtonPressed(): boolean {
  return window.event?.type === 'popstate';
}
