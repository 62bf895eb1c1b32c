// PixiJS asks for these while its modules load, so this file must come before it.
const globals = globalThis as Record<string, unknown>;
globals.navigator ??= { userAgent: 'node', platform: 'node', maxTouchPoints: 0 };
globals.requestAnimationFrame ??= () => 0;
globals.cancelAnimationFrame ??= () => {};
globals.self ??= globalThis;
