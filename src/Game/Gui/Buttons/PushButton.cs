/*
 * Brings pointer, keyboard and disabling together in Tell, which drops repeated states, so
 * OnStateChanged reports only real changes.
 */
namespace Quorvin.GUI;

/// Reports presses and releases.
public class PushButton : Selectable
{
    bool beforePressed;

    public event Action<bool>? OnStateChanged;

    public override void OnPressed(PointerEvent e)
    {
        base.OnPressed(e);
        Tell(CanUse);
    }

    public override void OnReleased(PointerEvent e)
    {
        base.OnReleased(e);
        Tell(false);
    }

    /// A key press has no duration.
    public override void OnSubmit()
    {
        Tell(true);
        Tell(false);
    }

    /// <summary>
    /// Without this, a button disabled while held would leave its listeners in the pressed state.
    /// </summary>
    protected override void OnDisabled() => Tell(false);

    void Tell(bool pressed)
    {
        if (pressed == beforePressed) return;
        beforePressed = pressed;
        OnStateChanged?.Invoke(pressed);
    }
}
