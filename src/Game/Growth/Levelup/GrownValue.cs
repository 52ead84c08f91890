using SkiaSharp;

namespace Quorvin.GUI;

/// A value that counts up to its new amount, with its progress to the next rank. A new rank is stamped on.
public sealed class GrownValue : Component
{
    /// The smallest visible fraction, so that the bar never looks empty.
    const float Least = 0.08f;

    [Layout] readonly RankMark rank = null!, nextRank = null!;
    [Layout] readonly Text valueText = null!, gainText = null!, missing = null!;
    [Layout] readonly Gauge gauge = null!;
    [Layout] readonly Shape bar = null!;

    /// The value is a pitch speed, or the strength of the whole team.
    [Layout] readonly bool isSpeed, isTeam;

    int before, after;

    /// Where the next rank begins.
    int? next;

    public GrownValue Of(int before, int after)
    {
        (this.before, this.after) = (before, after);
        return this;
    }

    public void Begin()
    {
        CompleteTweens();
        gainText.Object.Active = false;
        Show(before);
    }

    public void Grow()
    {
        if (after == before) return;
        float start = gauge.Value;
        string former = rank.Rank;
        Show(after);
        valueText.CountTo(before, after);
        Tweens.Number(before, after, Theme.Seconds("countUp.duration"), value => missing.Value = WordsTo(next, (int)MathF.Round(value), isSpeed), missing)
            .Ease(Curve.Parse("out"));
        ShowGain();
        bool rises = rank.Rank != former;
        Tweens.Number(rises ? 0 : start, gauge.Value, Theme.Seconds("countUp.duration"), share => gauge.Value = share, gauge).Ease(Curve.Parse("out"));
        if (!rises) return;
        rank.Rect.ScaleTo(2.2f, 0.22f).From().Ease(Ease.OutBack);
        AudioManager.I.PlaySe(Sound.Stamp);
    }

    /// Skips to the end.
    public void End()
    {
        CompleteTweens();
        Show(after);
        if (after != before) ShowGain();
    }

    void CompleteTweens()
    {
        valueText.Object.CompleteTweens();
        gauge.Object.CompleteTweens();
        missing.Object.CompleteTweens();
    }

    void Show(int value)
    {
        valueText.Value = $"{value:N0}";
        int worth = isSpeed ? MemberValues.WorthOfBall(value) : value;
        var step = StepOf(worth);
        rank.Rank = step.Rank;
        next = step.To;
        nextRank.Object.Active = next != null;
        if (next is { } start) nextRank.Rank = StepOf(start).Rank;
        Fill(gauge, bar, rank, step, worth);
        missing.Value = WordsTo(next, value, isSpeed);
    }

    /// The bar runs from the color of one rank to that of the next, light enough for the text on it.
    public static void Fill(Gauge gauge, Shape bar, RankMark rank, RankStep step, int worth)
    {
        gauge.Value = Math.Max(Least, step.ShareOf(worth));
        bar.Fill = new([rank.Color.Toward(SKColors.White, 0.7f), rank.Color.Toward(SKColors.White, 0.4f)]);
    }

    /// How much is missing to a rank. Empty for the highest one.
    public static string WordsTo(int? rank, int value, bool isSpeed) =>
        rank is { } from ? Localize.I.Format("GrowthMissing", (isSpeed ? MemberValues.SpeedWorth(from) : from) - value) : "";

    void ShowGain()
    {
        gainText.Object.Active = true;
        gainText.Value = $"+{after - before:N0}";
    }

    RankStep StepOf(int worth) => isTeam ? TeamEvaluation.StepOf(worth) : StatusRanks.StepOf(worth);
}
