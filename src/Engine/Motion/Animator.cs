namespace Quorvin.Engine;

/// Plays the states of a <see cref="Controller"/> on its object. It starts again with the first state whenever the object is
/// activated.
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

    /// How often the current state has been played. It continues beyond 1, even for a state that doesn't repeat.
    public float NormalizedTime => time / Math.Max(clip.Length, 0.001f);

    /// Whether this is the current state, by its short name or its path.
    public bool Is(string state) => clip.Is(state);

    /// The length of a state in seconds; 0 if it doesn't exist.
    public float LengthOf(string state) => Controller?.Find(state)?.Length ?? 0;

    /// When a state first calls an operation; 0 if it never does.
    public float TimeOf(string state, string operation) => Controller?.Find(state)?.Events.Find(call => call.Call.Operation == operation).Time ?? 0;

    public void SetTrigger(string name) => triggers.Add(name);
    public void SetBool(string name, bool value) => parameters[name] = value ? 1 : 0;
    public void SetInt(string name, int value) => parameters[name] = value;
    public bool GetBool(string name) => GetInt(name) != 0;
    public int GetInt(string name) => parameters.GetValueOrDefault(name);

    /// Enters a state at this share of its length.
    public void Play(string state, float normalizedTime = 0)
    {
        Enter(Controller?.Find(state) ?? new Clip(state), normalizedTime);
        Pose();
    }

    /// Ends when the state is active and has reached this share of its length. A state that doesn't exist yet counts as entered
    /// after 0.3 s, so that no screen has to wait for it.
    public IWait WaitFor(string state, float normalizedTime = 0) => new StateWait(this, state, normalizedTime);

    protected override void OnEnabled()
    {
        World.Animators.Add(this);
        Begin();
    }

    // Reset here and not when it is enabled, because others may have set parameters for the first state by then.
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
            // After its end, a state releases the values that it moved, so that others can move them.
            if (clip.Loop || before <= clip.End()) Pose();
            Call(before);
            if (time >= clip.Length && clip.Next is { } next)
            {
                Enter(Controller!.Find(next)!);
                Pose();
            }
        }
    }

    // A trigger is used up by the first transition that it opens.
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

    // Calls the events between two moments. A repeating state calls them in every round.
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
