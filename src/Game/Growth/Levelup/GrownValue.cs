namespace Quorvin.GUI;

/// A value that counts up to what it has become. A new rank is stamped on.
public sealed class GrownValue : Component
{
    [Layout] readonly RankMark rank = null!;
    [Layout] readonly Text valueText = null!, gainText = null!;

    /// The value is the speed of a ball.
    [Layout] readonly bool isSpeed;

    int before, after;

    public GrownValue Of(int before, int after)
    {
        (this.before, this.after) = (before, after);
        return this;
    }

    public void Begin()
    {
        valueText.Object.CompleteTweens();
        (valueText.Value, rank.Rank) = ($"{before:N0}", RankOf(before));
        gainText.Object.Active = false;
    }

    public void Grow()
    {
        if (after == before) return;
        valueText.CountTo(before, after);
        ShowGain();
        if (RankOf(before) == RankOf(after)) return;
        rank.Rank = RankOf(after);
        rank.Rect.ScaleTo(2.2f, 0.22f).From().Ease(Ease.OutBack);
        AudioManager.I.PlaySe(Sound.Stamp);
    }

    /// At once.
    public void End()
    {
        valueText.Object.CompleteTweens();
        (valueText.Value, rank.Rank) = ($"{after:N0}", RankOf(after));
        if (after != before) ShowGain();
    }

    void ShowGain()
    {
        gainText.Object.Active = true;
        gainText.Value = $"+{after - before:N0}";
    }

    string RankOf(int value) => StatusLine.RankOf(isSpeed ? MemberValues.WorthOfBall(value) : value);
}
