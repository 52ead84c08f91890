namespace Quorvin.Match.Game.Ui;

/// What hangs below the score and the buttons: momentum, goals and the last pitch.
public sealed class Strips : Component
{
    /// What a stage or an event counts. It stands where the momentum tells its news.
    [Layout] readonly Group counts = null!;
    [Layout] readonly SceneObject momentumNews = null!;

    protected override void OnCreated()
    {
        Context.Displays.Strips = this;
        Watch(() => momentumNews.Active, isTold => counts.Alpha = isTold ? 0 : 1);
    }

    /// Seen from close by, the fence and its banners are behind them.
    public void Fade(float share) => Get<Group>()!.Alpha = 1 - share;
}
