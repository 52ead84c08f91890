namespace Quorvin.Engine;

/// Shows the state of the widget on the same object. The part below it that is named after the state fades in, such as a ring
/// called "hover", and other parts change as listed.
public sealed class StateLook : Component, IShowsLook
{
    const float FadeTime = 0.09f;
    SceneObject? shown;
    bool isNew;             // the first state is shown without an animation

    [Layout] public SceneObject? Normal { get; set; }
    [Layout] public SceneObject? Hover { get; set; }
    [Layout] public SceneObject? Pressed { get; set; }
    [Layout] public SceneObject? Focused { get; set; }
    [Layout] public SceneObject? Disabled { get; set; }
    [Layout] public List<StateChange> Changes { get; set; } = [];

    protected override void OnEnabled()
    {
        foreach (var part in (ReadOnlySpan<SceneObject?>)[Normal, Hover, Pressed, Focused, Disabled]) part?.Active = false;
        (shown, isNew) = (null, true);
        Swap(Normal, 0);
    }

    public void Show(Look look)
    {
        Swap(look switch
        {
            Look.Hover => Hover,
            Look.Pressed => Pressed ?? Hover,
            Look.Focused => Focused ?? Hover,
            Look.Disabled => Disabled,
            _ => null,
        } ?? Normal, isNew ? 0 : FadeTime);
        isNew = false;
        foreach (var change in Changes) change.Show(look);
    }

    void Swap(SceneObject? part, float seconds)
    {
        if (part == shown) return;
        if (shown is { } last) Fade(last, 0, seconds).Then(() => last.Active = false);
        shown = part;
        if (part == null) return;
        if (!part.Active) part.GetOrAdd<Group>().Alpha = 0;
        part.Active = true;
        Fade(part, 1, seconds);
    }

    static Tween Fade(SceneObject part, float to, float seconds)
    {
        part.KillTweens();
        return part.GetOrAdd<Group>().FadeTo(to, seconds);
    }
}
