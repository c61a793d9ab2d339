/** Whether the navigation is answering a press of the back button right now. Phones ask the listeners first. */
export function isBackButtonPressed(): boolean {
  return false;
}
