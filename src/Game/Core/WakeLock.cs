namespace Quorvin;

/// The screen stays on while this is to be seen: what plays by itself is watched without a hand on the mouse.
public sealed class WakeLock : Component
{
    protected override void OnEnabled() => WakeLockUtil.Acquire();
    protected override void OnDisabled() => WakeLockUtil.Release();
}
