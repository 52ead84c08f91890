/*
 * Keeps the list of monitors of the current manager, so that static calls can ask whether anything
 * moves or end it all; without a manager nothing counts as moving and the calls do nothing.
 */
namespace Quorvin.Dirarorev;

/// Tells whether any object on the stage is still moving.
public sealed class TweenManager : Component
{
    static readonly PerWorld<TweenManager?> s_Instance = new(() => null);
    readonly List<TweenMonitor> listTween = [];

    public static bool IsTweening => s_Instance.Value is { } manager && manager.listTween.Exists(monitor => monitor.IsTweening);

    protected override void OnCreated() => s_Instance.Value = this;

    protected override void OnDestroyed()
    {
        // Only the current manager empties the slot, so the late end of an older one leaves its
        // successor in place.
        if (s_Instance.Value == this) s_Instance.Value = null;
    }

    public static void RegisterToManager(TweenMonitor monitor) => s_Instance.Value?.listTween.Add(monitor);
    public static void UnregisterToManager(TweenMonitor monitor) => s_Instance.Value?.listTween.Remove(monitor);

    public static void SkipsAllTweenMonitors()
    {
        // SkipTween may destroy the monitor's object, and a disabled monitor leaves the list, so
        // the loop walks over a copy.
        foreach (var monitor in s_Instance.Value?.listTween.ToArray() ?? []) monitor.SkipTween();
    }
}
