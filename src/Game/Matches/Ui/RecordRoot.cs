namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// A player's results in this match: as a batter, or also as a pitcher.
public sealed class RecordRoot : Component
{
    public enum Type { Batting, BattingAndPitching }

    [Layout] readonly Record[] records = null!; // one for each type

    /// While the ball is in the air, its result is already stored, but the player mustn't see it yet.
    public static int SeenUntil => Context.Sequence?.Data.GetCurrentAtBat()?.SerialNumber ?? int.MaxValue;

    public void Set(Type type, Member member)
    {
        for (int i = 0; i < records.Length; i++) records[i].Object.Active = i == (int)type;
        records[(int)type].Set(member, SeenUntil);
    }
}
