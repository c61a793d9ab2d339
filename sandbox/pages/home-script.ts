/** A button sends its test control and says whether that worked. */
export const CONTROL_SCRIPT = `
document.addEventListener('click', async (event) => {
  const button = event.target.closest('button[data-control]');
  if (!button) return;
  const [method, path] = button.dataset.control.split(' ');
  const body = JSON.parse(button.dataset.body);
  if (path === '/answers') body.path = document.getElementById('path').value;
  const response = await fetch('/sandbox' + path, {
    method,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  const label = button.textContent;
  button.textContent = response.ok ? '✓ ' + label : (await response.json()).error;
  setTimeout(() => (button.textContent = label), 1500);
});`;

/** A link of a person signs the app in on this address as that person and opens it on the link's path. */
export const OPENING_SCRIPT = `
document.addEventListener('click', async (event) => {
  const link = event.target.closest('a[data-email]');
  if (!link) return;
  event.preventDefault();
  const response = await fetch('/sandbox/sessions', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: link.dataset.email }),
  });
  if (!response.ok) return alert((await response.json()).error);
  const { headers, user } = await response.json();
  const { client, expiry, uid, 'access-token': accessToken } = headers;
  const state = { profile: user, secrets: { accessToken, client, expiry, uid } };
  localStorage.setItem('application-state', JSON.stringify({ state, version: 0 }));
  location.href = link.href;
});`;
