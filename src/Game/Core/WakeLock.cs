namespace Quorvin;

/// The screen stays on while this object is visible, for scenes that play without input.
public sealed class WakeLock : Component
{
    protected override void OnEnabled() => WakeLockUtil.Acquire();
    protected override void OnDisabled() => WakeLockUtil.Release();
}
