namespace Quorvin.Engine;

/// A value that changes over time. It reads its start value when it begins to move, and ends together with its object.
/// <see cref="Tweens"/> creates the usual ones.
public sealed class Tween : IWait
{
    readonly Action begin;
    readonly Action<float> apply;
    readonly float seconds;
    Curve curve = Engine.Ease.OutQuad;
    Loops kind;
    int rounds = 1;
    float delay, elapsed;
    bool begun, backwards;
    Action? completed;

    /// <param name="begin">Reads the start value.</param>
    /// <param name="apply">Sets the value for a share of the way; because of easings, it may be below 0 or above 1.</param>
    internal Tween(SceneObject? target, float seconds, Action begin, Action<float> apply)
    {
        (Target, this.seconds, this.begin, this.apply) = (target, seconds, begin, apply);
        World.Current.Tweens.Add(this);
    }

    internal SceneObject? Target { get; }
    public bool Done { get; private set; }

    // Steps that wait for a movement without length continue in the same call.
    bool IWait.Done
    {
        get
        {
            if (seconds <= 0 && delay <= 0) Complete();
            return Done;
        }
    }

    public Tween Ease(Curve curve)
    {
        this.curve = curve;
        return this;
    }

    public Tween Delay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// With a negative number it continues until it is stopped.
    public Tween Loop(int rounds, Loops kind = Loops.Restart)
    {
        (this.rounds, this.kind) = (rounds == 0 ? 1 : rounds, kind);
        return this;
    }

    /// Jumps to the given value now and returns from there.
    public Tween From()
    {
        backwards = true;
        Begin();
        Apply(0);
        return this;
    }

    /// Runs at the end of the movement, but not after <see cref="Kill"/>.
    public Tween Then(Action action)
    {
        completed += action;
        return this;
    }

    /// Stops at the current value.
    public void Kill() => Done = true;

    /// Jumps to the end.
    public void Complete()
    {
        if (Done) return;
        Begin();
        Apply(Math.Max(1, rounds));
        Done = true;
        completed?.Invoke();
    }

    void Begin()
    {
        if (begun) return;
        begun = true;
        begin();
    }

    internal void Step(float time)
    {
        if (Target is { Destroyed: true }) Done = true;
        if (Done) return;
        elapsed += time;
        if (elapsed < delay) return;
        float progress = seconds > 0 ? (elapsed - delay) / seconds : float.MaxValue;
        if (progress >= rounds && (rounds > 0 || seconds <= 0))
        {
            Complete();
            return;
        }
        Begin();
        Apply(progress);
    }

    // Progress counts rounds: 2.5 is the middle of the third.
    void Apply(float progress)
    {
        int round = (int)progress;
        float part = progress - round;
        if (part == 0 && round > 0) (round, part) = (round - 1, 1);
        float share = curve.At(kind == Loops.Yoyo && round % 2 == 1 ? 1 - part : part);
        if (kind == Loops.Incremental) share += round;
        apply(backwards ? 1 - share : share);
    }
}
