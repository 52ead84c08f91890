namespace Quorvin.Scene.Drill;

/// A panel over the fields. The topmost one handles the back key.
public abstract class DrillPanel : DrillUiAnimationGadgetBase
{
    /// Whether taps beside the panel reach the objects behind it.
    public virtual bool LetsTapsThrough => false;

    /// Called for the back key, or for a tap beside the panel.
    public abstract void Back();

    public override void Enter()
    {
        base.Enter();
        Screen.Opened(this);
    }

    public override void Exit(bool turnOff, string trigger = OutTrigger)
    {
        Screen.Closed(this);
        base.Exit(turnOff, trigger);
    }
}

/// A panel that reports its result once. Later presses do nothing.
public abstract class DrillPanel<TAnswer> : DrillPanel
{
    Action<TAnswer>? answered;

    protected void Open(Action<TAnswer> then)
    {
        answered = then;
        Enter();
    }

    public void Close(TAnswer answer)
    {
        if (answered is not { } then) return;
        answered = null;
        Exit(turnOff: true);
        then(answer);
    }
}
