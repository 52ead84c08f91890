namespace Quorvin.Match.Game.Ui;

/// What hangs below the score and the buttons: momentum, goals and the last pitch.
public sealed class Strips : Component
{
    protected override void OnCreated() => Context.Displays.Strips = this;

    /// Seen from close by, the fence and its banners are behind them.
    public void Fade(float share) => Get<Group>()!.Alpha = 1 - share;
}
