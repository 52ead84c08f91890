namespace Quorvin.Match.Game.Ui;

/// The displays below the score and the buttons: momentum, goals and the last pitch.
public sealed class Strips : Component
{
    /// Counts the plays that a stage or an event rewards. News about the momentum uses the same place.
    [Layout] readonly Group counts = null!;
    [Layout] readonly SceneObject momentumNews = null!;

    protected override void OnCreated()
    {
        Context.Displays.Strips = this;
        Watch(() => momentumNews.Active, isTold => counts.Alpha = isTold ? 0 : 1);
    }

    /// Hidden in close views, because the fence and its banners are behind them.
    public void Fade(float share) => Get<Group>()!.Alpha = 1 - share;
}
