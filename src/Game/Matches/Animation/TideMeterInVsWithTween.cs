namespace Quorvin.Match.Animation;

/// How the momentum stands before the first pitch: both sides count up to theirs.
public sealed class TideMeterInVsWithTween : Component
{
    const float PlayDuration = 1.5f, Even = 0.5f;

    [Layout] readonly Text myTide = null!, rivalTide = null!;
    [Layout] readonly Gauge tideMeter = null!;

    readonly List<Tween> tweens = [];

    public bool Skipped { get; private set; }

    public void Execute()
    {
        var both = Game.Sequence.Data.GetCurrentTide();
        int own = both[0].CurrentTide(), rival = both[^1].CurrentTide();
        tweens.Add(Tweens.Number(0, own, PlayDuration, value => myTide.Value = $"{(int)value}", this));
        tweens.Add(Tweens.Number(0, rival, PlayDuration, value => rivalTide.Value = $"{(int)value}", this));
        tweens.Add(Tweens.Number(Even, own + rival == 0 ? Even : (float)own / (own + rival), PlayDuration, value => tideMeter.Value = value, this));
        Skipped = false;
    }

    /// To the end at once.
    public void Skip()
    {
        if (Skipped) return;
        Skipped = true;
        tweens.ForEach(tween => tween.Complete());
        tweens.Clear();
    }
}
