namespace Quorvin.Engine;

/// One animation on a track of a <see cref="Figure"/>: playing, or waiting for its turn.
public sealed class FigureMove
{
    readonly Clip clip;
    float time = -1;        // before its first step

    internal FigureMove(Clip clip, bool loop, float after) => (this.clip, Loop, After) = (clip, loop, after);

    public string Name => clip.Name;
    public bool Loop { get; }

    /// Seconds between the beginning of the track's first animation and that of this one.
    public float After { get; }

    /// Where in the animation it starts, in seconds; its end at most.
    public float From { get; set => field = Math.Clamp(value, 0, clip.Length); }

    /// Of one round.
    public float Length => clip.Length - From;

    public event Action? Started;

    /// The end of a round has been reached.
    public event Action? Completed;

    /// Another animation has taken its place before it was over.
    public event Action? Interrupted;

    /// Something else plays now, or nothing.
    public event Action? Ended;

    /// A named moment of the animation, with the text behind its name.
    public event Action<string, string>? Event;

    internal Clip Clip => clip;

    /// The moment of the animation that is seen.
    internal float Moment => From + (Loop && Length > 0 ? Math.Max(0, time) % Length : Math.Max(0, time));

    internal void Step(float seconds)
    {
        float before = time;
        if (time < 0)
        {
            time = 0;
            Started?.Invoke();
        }
        time += seconds;
        CallBetween(before, time);
        if (Length <= 0 ? before < 0 : Rounds(before) < Rounds(time) && (Loop || Rounds(before) == 0)) Completed?.Invoke();
    }

    // The parts of a round may add up to a little less than it.
    int Rounds(float time) => (int)(Math.Max(0, time + 0.0001f) / Length);

    void CallBetween(float before, float now)
    {
        foreach (var (at, call) in clip.Events)
        {
            float moment = at - From;
            if (moment < 0) continue;
            if (Loop && Length > 0) moment += MathF.Max(0, MathF.Floor((now - moment) / Length)) * Length;
            if (moment > before && moment <= now) Event?.Invoke(call.Operation, call.Argument);
        }
    }

    internal void End()
    {
        if (time >= 0 && (Loop || Length > 0 && Rounds(time) == 0)) Interrupted?.Invoke();
        if (time >= 0) Ended?.Invoke();
    }

    /// Whether it still changes the pose.
    internal bool Moves => Loop || time < clip.End();
}
