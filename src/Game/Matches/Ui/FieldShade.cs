namespace Quorvin.Match.Game.Ui;

/// Darkens the sides of the field in slow, important moments, to draw attention to the pitch.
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
