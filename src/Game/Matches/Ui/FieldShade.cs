namespace Quorvin.Match.Game.Ui;

/// The sides of the field darken while the match lingers: everybody looks at the same pitch.
public sealed class FieldShade : Component
{
    const float Dusk = 0.5f;

    protected override void OnCreated()
    {
        var shade = Get<Group>()!;
        shade.Alpha = 0;
        Watch(() => Speed.Lingers && !Speed.IsWaiting, isOn => shade.FadeTo(isOn ? 1 : 0, Dusk));
    }
}
