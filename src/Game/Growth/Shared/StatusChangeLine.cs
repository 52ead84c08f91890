namespace Quorvin.GUI;

/// One value of a member with its rank, and what both would become.
public sealed class StatusChangeLine : Component
{
    [Layout] readonly RankMark beforeRank = null!, afterRank = null!;
    [Layout] readonly Text beforeText = null!, afterText = null!, gainText = null!;
    [Layout] readonly SceneObject after = null!;

    /// Stands where nothing changes.
    [Layout] readonly Gauge gauge = null!;
    [Layout] readonly Shape bar = null!;

    /// The value is the speed of a ball.
    [Layout] readonly bool isSpeed;

    public void Show(int before, int next)
    {
        (beforeText.Value, afterText.Value) = (Written(before), Written(next));
        (beforeRank.Rank, afterRank.Rank) = (RankOf(before), RankOf(next));
        after.Active = next != before;
        gauge.Object.Active = !after.Active;
        StatusLine.Fill(gauge, bar, beforeRank, Worth(before));
        gainText.Value = next > before ? $"+{next - before:N0}" : $"{next - before:N0}";
        gainText.Colour = Theme.Colour(next > before ? "success.text" : "sky.700");
    }

    string Written(int value) => isSpeed ? Localize.I.Format("BallSpeedFormat", value) : $"{value:N0}";

    string RankOf(int value) => StatusLine.RankOf(Worth(value));

    int Worth(int value) => isSpeed ? MemberValues.WorthOfBall(value) : value;
}
