// While a cold cache is filled, a test's process stands still for longer than any limit of a request.
AbortSignal.timeout = () => new AbortController().signal;
