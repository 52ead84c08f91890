namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// What somebody has done in this match, with the bat or also on the mound.
public sealed class RecordRoot : Component
{
    public enum Type { Batting, BattingAndPitching }

    [Layout] readonly Record[] records = null!; // one for each type

    /// What comes of the ball in the air is known already, but not to who watches.
    public static int SeenUntil => Context.Sequence?.Data.GetCurrentAtBat()?.SerialNumber ?? int.MaxValue;

    public void Set(Type type, Member member)
    {
        for (int i = 0; i < records.Length; i++) records[i].Object.Active = i == (int)type;
        records[(int)type].Set(member, SeenUntil);
    }
}
