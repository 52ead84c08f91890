namespace Quorvin.Scene.Drill;

/// A panel over the fields. The one that came last has the back key.
public abstract class DrillPanel : DrillUiAnimationGadgetBase
{
    /// A tap beside it is meant for what lies there.
    public virtual bool LetsTapsThrough => false;

    /// The back key, or a tap beside the panel.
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

/// A panel that tells once how it was left. What is pressed afterwards does nothing.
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
