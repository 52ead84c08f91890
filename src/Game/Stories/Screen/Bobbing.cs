namespace Quorvin.Dirarorev;

/// Moves up and down in whole pixels. It is redrawn so rarely that it costs nothing while the player reads.
public sealed class Bobbing : Component
{
    const double Height = 5, Seconds = 0.9;
    float home;

    protected override void OnEnabled() => home = Rect.Position.Y;
    protected override void OnDisabled() => Rect.Position = Rect.Position with { Y = home };

    protected override void OnFrame() =>
        Rect.Position = Rect.Position with { Y = home + (float)Math.Round(Height * (1 - Math.Cos(World.Time / Seconds * Math.Tau)) / 2) };
}
