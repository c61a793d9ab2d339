/** Buttons with `data-control` call that test control and show whether it succeeded. */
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

/** Links with `data-email` sign the app in as that person and open it at the link's path. */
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
