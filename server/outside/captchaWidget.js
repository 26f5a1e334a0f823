// Plays the captcha's script in the app's page, as far as the app uses it.
{
  // `document.currentScript` is set only while the script first runs, so the address is read here
  // and not in a callback.
  const address = new URL(document.currentScript.src);
  let options;

  async function check() {
    const version = options.size === 'invisible' ? 'v2-invisible' : 'v2';
    // A failed connection becomes undefined, so it ends in the error callback just like a 503.
    const answer = await fetch(new URL(`token/${version}`, address), { method: 'POST' }).catch(
      () => undefined,
    );
    if (answer?.ok) options.callback(await answer.text());
    else options['error-callback']();
  }

  function drawBox(place) {
    place.innerHTML = `
      <label style="display: flex; align-items: center; gap: 14px; width: 260px; padding: 20px; border-radius: 12px;
                    background: #fff; color: #1f1d2b; font: 16px Roboto, system-ui; cursor: pointer">
        <input type="checkbox" style="width: 26px; height: 26px; margin: 0">
        <span>I am a human<br><small style="opacity: .65">The stand-in server's check</small></span>
      </label>`;
    const box = place.querySelector('input');
    box.addEventListener('change', check, { once: true });
    setTimeout(() => box.focus(), 100);
  }

  window.grecaptcha = {
    render(id, given) {
      // `check` reads these options, so `render` has to come before `execute`.
      options = given;
      if (options.size !== 'invisible') drawBox(document.getElementById(id));
    },
    execute: check,
  };
  // Runs the page's own function, named in the script's address. It comes last because that
  // function may use `grecaptcha` at once.
  window[address.searchParams.get('onload')]();
}
