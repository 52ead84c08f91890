/*
 * Passes each state from OnNext through a subject to the subscription made in Set, which shows one
 * button and hides the other.
 */
using R3;

namespace Quorvin.GUI;

/// Two faces that only report taps; their owner says which is shown.
public sealed class ReactiveToggleButton : Component
{
    readonly Subject<bool> buttonChecker = new();

    [Layout] readonly Button stateButton = null!, offStateButton = null!;

    public void Set(Action onButtonCallback, Action? offButtonCallback)
    {
        stateButton.OnOneClick(onButtonCallback);
        if (offButtonCallback != null) offStateButton.OnOneClick(offButtonCallback);
        Own(buttonChecker.Subscribe(on =>
        {
            stateButton.Object.Active = on;
            offStateButton.Object.Active = !on;
        }));
    }

    /// <summary>
    /// A Subject doesn't replay, so a state sent before Set is lost.
    /// </summary>
    public void OnNext(bool condition) => buttonChecker.OnNext(condition);
}
