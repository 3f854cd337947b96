// The game waits for the provider's answer in another window.
new BroadcastChannel("sign-in").postMessage(`${location.search.slice(1)}&${location.hash.slice(1)}`);
close();
