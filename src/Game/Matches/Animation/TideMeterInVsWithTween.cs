namespace Quorvin.Match.Animation;

/// Shows the momentum before the first pitch. Only the gauge moves: numbers that count up would differ from those on the screen
/// before.
public sealed class TideMeterInVsWithTween : Component
{
    const float PlayDuration = 0.8f, Even = 0.5f;

    [Layout] readonly Text myTide = null!, rivalTide = null!, caption = null!;
    [Layout] readonly Gauge tideMeter = null!;

    public void Execute()
    {
        var both = Game.Sequence.Data.GetCurrentTide();
        int own = both[0].CurrentTide(), rival = both[^1].CurrentTide();
        var shares = Momentum.SharesOf(own, rival);
        (myTide.Value, rivalTide.Value) = ($"{shares.Own}", $"{shares.Rival}");
        caption.Key = shares.Own == shares.Rival ? "MatchConfirmationMomentumEven" : "MatchConfirmationMomentumCaption";
        Tweens.Number(Even, own + rival == 0 ? Even : (float)own / (own + rival), PlayDuration, value => tideMeter.Value = value, this);
    }
}
