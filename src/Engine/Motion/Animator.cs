namespace Quorvin.Engine;

/// Plays the states of a <see cref="Controller"/> on its object. Every activation begins at the first one.
public sealed class Animator : Component
{
    static readonly Clip Nothing = new("");

    readonly Dictionary<string, int> parameters = [];
    readonly HashSet<string> triggers = [];
    Poser? poser;
    Clip clip = Nothing;
    float time;

    [Layout] public Controller? Controller
    {
        get;
        set
        {
            field = value;
            if (Running) Begin();
        }
    }

    /// At 0 the picture freezes.
    [Layout] public float Speed { get; set; } = 1;

    public string State => clip.Name;

    /// Rounds of the current state. It runs on past 1, also in a state that does not repeat.
    public float NormalizedTime => time / Math.Max(clip.Length, 0.001f);

    /// Whether that is the current state, by its short name or its path.
    public bool Is(string state) => clip.Is(state);

    /// Seconds of a state; 0 when there is none of that name.
    public float LengthOf(string state) => Controller?.Find(state)?.Length ?? 0;

    /// When a state first calls an operation; 0 when it never does.
    public float TimeOf(string state, string operation) => Controller?.Find(state)?.Events.Find(call => call.Call.Operation == operation).Time ?? 0;

    public void SetTrigger(string name) => triggers.Add(name);
    public void SetBool(string name, bool value) => parameters[name] = value ? 1 : 0;
    public void SetInt(string name, int value) => parameters[name] = value;
    public bool GetBool(string name) => GetInt(name) != 0;
    public int GetInt(string name) => parameters.GetValueOrDefault(name);

    /// Enters a state at a share of its length.
    public void Play(string state, float normalizedTime = 0)
    {
        Enter(Controller?.Find(state) ?? new Clip(state), normalizedTime);
        Pose();
    }

    /// Ends when the state is the current one and has come to the given share of its length.
    /// A state that nobody has drawn yet is entered after 0.3 s, so that no screen stands still for it.
    public IWait WaitFor(string state, float normalizedTime = 0) => new StateWait(this, state, normalizedTime);

    protected override void OnEnabled()
    {
        World.Animators.Add(this);
        Begin();
    }

    // Not when it is enabled: by then others may have set what the first state leads on.
    protected override void OnDisabled()
    {
        parameters.Clear();
        triggers.Clear();
    }

    void Begin()
    {
        poser?.Reset();
        Enter(Controller?.Clips.FirstOrDefault() ?? Nothing);
        Pose();
    }

    internal void Step(float seconds)
    {
        if (Follow()) Pose();
        else
        {
            float before = time;
            time += seconds * Speed;
            // At its end a state lets go of what it moved, so that others can move it.
            if (clip.Loop || before <= clip.End()) Pose();
            Call(before);
            if (time >= clip.Length && clip.Next is { } next)
            {
                Enter(Controller!.Find(next)!);
                Pose();
            }
        }
    }

    // A trigger is spent by the first way that it opens.
    bool Follow()
    {
        if (Controller == null) return false;
        foreach (var way in Controller.Transitions)
        {
            if (way.From != null && !clip.Is(way.From)) continue;
            if (way.Value != null ? !way.IsOpen(GetInt(way.Parameter)) || clip.Is(way.To) : !triggers.Remove(way.Parameter)) continue;
            Enter(Controller.Find(way.To)!);
            return true;
        }
        return false;
    }

    void Enter(Clip next, float normalizedTime = 0)
    {
        if (clip.Switch != null) SetBool(clip.Switch, false);
        (clip, time) = (next, normalizedTime * next.Length);
        if (clip.Switch != null) SetBool(clip.Switch, true);
        if (normalizedTime == 0) Call(-1);
    }

    // Those between two moments; a state that repeats calls them in every round.
    void Call(float before)
    {
        var current = clip;
        foreach (var (at, call) in current.Events)
        {
            float moment = current.Loop && current.Length > 0 && before >= 0 ? at + MathF.Floor((time - at) / current.Length) * current.Length : at;
            if (moment > before && moment <= time) call.Invoke(Object);
            if (clip != current) return;
        }
    }

    void Pose() => (poser ??= new(Object)).Pose(clip, time);
}
