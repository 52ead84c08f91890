/*
 * Turns pointer events into callbacks for press, click and hold. OnPressed resets a counter, which
 * OnFrame advances while the button looks pressed; once it reaches the hold time, the hold
 * callbacks run and the click that follows is dropped. Callbacks of one kind add up. Apart from
 * that, two optional objects can be shown as faces.
 */
namespace Quorvin.GUI;

/// A button with two faces, which tells of the press, the click and the hold.
public sealed class OmniButton : Selectable, IPointerClick
{
    Action? mbrActOnClickDown, mbrActOnClickUp, mbrActOnHold;
    double mbrHoldTime, mbrHoldCounter;
    bool mbrIsHold, mbrIsAllowClick = true;

    // "On" and "off".
    [Layout] readonly SceneObject? objectA, objectB;

    public void OnClickDown(Action pCallback) => mbrActOnClickDown += pCallback;
    public void OnClickUp(Action pCallback) => mbrActOnClickUp += pCallback;

    public void OnHold(double dSeconds, Action pCallback)
    {
        if (dSeconds <= 0)
        {
            Log.Error($"{Object.Path} repeats without a pause");
            return;
        }
        mbrActOnHold += pCallback;
        // All hold callbacks share one time, and the last call decides it: after 1 and then 0.5
        // seconds, both run at 0.5.
        mbrHoldTime = dSeconds;
    }

    public override void OnPressed(PointerEvent e)
    {
        base.OnPressed(e);
        if (!CanUse) return;
        (mbrHoldCounter, mbrIsHold, mbrIsAllowClick) = (0, true, true);
        mbrActOnClickDown?.Invoke();
    }

    public override void OnReleased(PointerEvent e)
    {
        base.OnReleased(e);
        mbrIsHold = false;
    }

    protected override void OnDisabled() => mbrIsHold = false;

    // The click after a hold is none.
    public void OnClicked(PointerEvent e)
    {
        if (CanUse && mbrIsAllowClick) mbrActOnClickUp?.Invoke();
        mbrIsAllowClick = true;
    }

    protected override void OnFrame()
    {
        // While the look is another one, the counter pauses without starting over.
        if (!mbrIsHold || mbrHoldTime <= 0 || Look != Look.Pressed) return;
        mbrHoldCounter += World.Delta;
        if (mbrHoldCounter < mbrHoldTime) return;
        // Ends the counting, so a hold is reported once per press, and blocks the click on
        // release.
        mbrIsHold = mbrIsAllowClick = false;
        mbrActOnHold?.Invoke();
    }

    public void SwitchToggle(bool bON)
    {
        Switch(objectA, bON);
        Switch(objectB, !bON);
    }

    /// <summary>
    /// Here objectB is the check mark, shown when on, whereas SwitchToggle shows it when off.
    /// </summary>
    public void SwitchCheckbox(bool bChecked) => Switch(objectB, bChecked);

    void Switch(SceneObject? face, bool shown)
    {
        // Switching off its own object would make the button itself disappear.
        if (face == Object) Log.Error($"{Object.Path} can't be its own face");
        else if (face != null) face.Active = shown;
    }
}
