namespace Quorvin.GUI;

/// One value of a member with its rank, and what both would become.
public sealed class StatusChangeLine : Component
{
    [Layout] readonly RankMark afterRank = null!;
    [Layout] readonly Text afterText = null!, gainText = null!;
    [Layout] readonly SceneObject? after;

    /// Where only what comes of it is shown, there is no before.
    [Layout] readonly RankMark? beforeRank;
    [Layout] readonly Text? beforeText;

    /// Stands where nothing changes, with the way to the next rank.
    [Layout] readonly Gauge? gauge;
    [Layout] readonly Text? missing;
    [Layout] readonly RankMark? nextRank;
    [Layout] readonly Shape? bar;

    /// The value is the speed of a ball.
    [Layout] readonly bool isSpeed;

    public void Show(int before, int next)
    {
        (afterText.Value, afterRank.Rank) = (Written(next), $"{StatusRanks.Of(Worth(next))}");
        gainText.Value = next > before ? $"+{next - before:N0}" : next < before ? $"{next - before:N0}" : "";
        gainText.Colour = Theme.Colour(next > before ? "success.text" : "sky.700");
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
