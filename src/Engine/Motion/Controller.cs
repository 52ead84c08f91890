namespace Quorvin.Engine;

/// The states of an animation and the ways between them, as a layout writes them:
/// <code>
/// In 0.22 -> Idle              a state, its seconds, the state that follows ("loop" instead repeats it)
///   scale 0:0.92 0.22:1 pop    x, y, scale, scaleX, scaleY, rotation, alpha, active or a component's number over time
///   title.x 0:-40 0.2:0 out    of an object below; x and y lead away from where it stands
///   at 0.1 PlaySE Press        calls a public operation of the object or its parents
///   sets animating             a parameter that is on during the state
/// Idle
/// Out 0.14
/// on Close from Idle -> Out    when a trigger is set; without "from" out of every state
/// when rank=3 -> Gold          when a parameter has that value, "luck>50" when it is greater; "open" stands for 1, "!open" for 0
/// </code>
/// Every activation begins at the first state.
public sealed class Controller : INamesObjects
{
    internal List<Clip> Clips { get; } = [];
    internal List<Transition> Transitions { get; } = [];

    internal Clip? Find(string name) => Clips.Find(clip => clip.Is(name));

    public static Controller Parse(string text)
    {
        var controller = new Controller();
        foreach (var line in text.Split('\n'))
            if (line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) is { Length: > 0 } words)
                controller.Add(words);
        foreach (var to in controller.Clips.Select(clip => clip.Next).Concat(controller.Transitions.Select(way => way.To)))
            if (to != null && controller.Find(to) == null) throw new FormatException($"there is no state '{to}'");
        return controller;
    }

    void INamesObjects.Check(SceneObject owner)
    {
        foreach (var track in Clips.SelectMany(clip => clip.Tracks)) _ = new MovedValue(track.On(owner), track.Property);
    }

    void Add(string[] words)
    {
        switch (words)
        {
            case ["on", var trigger, "->", var to]: Transitions.Add(new(trigger, null, null, to)); return;
            case ["on", var trigger, "from", var from, "->", var to]: Transitions.Add(new(trigger, null, from, to)); return;
            case ["when", var condition, "->", var to]: Transitions.Add(When(condition, null, to)); return;
            case ["when", var condition, "from", var from, "->", var to]: Transitions.Add(When(condition, from, to)); return;
        }
        bool isState = char.IsUpper(words[0][0]) && !words.Any(word => word.Contains(':'));
        if (isState) Clips.Add(State(words));
        else if (Clips.Count == 0) throw new FormatException($"'{string.Join(' ', words)}' stands before the first state");
        else AddTo(Clips[^1], words);
    }

    static Transition When(string condition, string? from, string to) => condition.Split('=', '>') switch
    {
        [var name, var value] => new(name, int.Parse(value), from, to, Above: condition.Contains('>')),
        _ when condition[0] == '!' => new(condition[1..], 0, from, to),
        _ => new(condition, 1, from, to),
    };

    static Clip State(string[] words)
    {
        var clip = new Clip(words[0]);
        var rest = words[1..];
        if (rest is [.., "->", var next])
        {
            clip.Next = next;
            rest = rest[..^2];
        }
        if (rest is [.., "loop"])
        {
            clip.Loop = true;
            rest = rest[..^1];
        }
        if (rest is [var seconds]) clip.Length = Values.Number(seconds);
        else if (rest.Length > 0) throw new FormatException($"'{string.Join(' ', words)}' is no state: write NAME SECONDS -> NEXT");
        return clip;
    }

    static void AddTo(Clip clip, string[] words)
    {
        switch (words)
        {
            case ["sets", var parameter]: clip.Switch = parameter; break;
            case ["at", var time, .. var call]: clip.Events.Add((Values.Number(time), Call.Parse(string.Join(' ', call)))); break;
            case [var path, _, ..]: clip.Tracks.Add(Track.Parse(path, words[1..])); break;
            default: throw new FormatException($"'{words[0]}' needs values over time");
        }
    }
}
