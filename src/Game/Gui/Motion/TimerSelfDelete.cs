/*
 * Destroys its object msToDelete milliseconds after it has started.
 */
namespace Quorvin.GUI;

public sealed class TimerSelfDelete : Component
{
    [Layout] readonly int msToDelete = 1000;

    protected override void OnStarted() => After(msToDelete / 1000f, Object.Destroy);
}
