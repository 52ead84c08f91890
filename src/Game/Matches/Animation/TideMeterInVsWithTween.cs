using Quorvin.Scripts.GameScripts.Scene.Match;

namespace Quorvin.Match.Animation;

/// How the momentum stands before the first pitch. Only the gauge moves: figures that count up would read unlike those before the match.
public sealed class TideMeterInVsWithTween : Component
{
    const float PlayDuration = 1.5f, Even = 0.5f;

    [Layout] readonly Text myTide = null!, rivalTide = null!;
    [Layout] readonly Gauge tideMeter = null!;

    Tween? tween;

    public bool Skipped { get; private set; }

    public void Execute()
    {
        var both = Game.Sequence.Data.GetCurrentTide();
        int own = both[0].CurrentTide(), rival = both[^1].CurrentTide();
        var shares = TideExtension.SharesOf(own, rival);
        (myTide.Value, rivalTide.Value) = ($"{shares.Own}", $"{shares.Rival}");
        tween = Tweens.Number(Even, own + rival == 0 ? Even : (float)own / (own + rival), PlayDuration, value => tideMeter.Value = value, this);
        Skipped = false;
    }

    /// To the end at once.
    public void Skip()
    {
        Skipped = true;
        tween?.Complete();
    }
}
