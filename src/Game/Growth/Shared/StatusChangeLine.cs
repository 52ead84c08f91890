namespace Quorvin.GUI;

/// A value of a member with its rank, before and after.
public sealed class StatusChangeLine : Component
{
    [Layout] readonly RankMark afterRank = null!;
    [Layout] readonly Text afterText = null!, gainText = null!;
    [Layout] readonly SceneObject? after;

    /// Null in layouts that only show the new value.
    [Layout] readonly RankMark? beforeRank;
    [Layout] readonly Text? beforeText;

    /// Shows the progress to the next rank while nothing changes.
    [Layout] readonly Gauge? gauge;
    [Layout] readonly Text? missing;
    [Layout] readonly RankMark? nextRank;
    [Layout] readonly Shape? bar;

    /// The value is a pitch speed.
    [Layout] readonly bool isSpeed;

    public void Show(int before, int next)
    {
        (afterText.Value, afterRank.Rank) = (Written(next), $"{StatusRanks.Of(Worth(next))}");
        gainText.Value = next > before ? $"+{next - before:N0}" : next < before ? $"{next - before:N0}" : "";
        gainText.Color = Theme.Color(next > before ? "success.text" : "sky.700");
        beforeText?.Value = Written(before);
        beforeRank?.Rank = $"{StatusRanks.Of(Worth(before))}";
        after?.Active = next != before;
        gauge?.Object.Active = next == before;
        if (gauge == null) return;
        var step = StatusRanks.StepOf(Worth(before));
        GrownValue.Fill(gauge, bar!, beforeRank!, step, Worth(before));
        missing!.Value = GrownValue.WordsTo(step.To, before, isSpeed);
        nextRank!.Object.Active = step.To != null;
        if (step.To is { } to) nextRank.Rank = $"{StatusRanks.Of(to)}";
    }

    string Written(int value) => isSpeed ? Localize.I.Format("BallSpeedFormat", value) : $"{value:N0}";

    int Worth(int value) => isSpeed ? MemberValues.WorthOfBall(value) : value;
}
