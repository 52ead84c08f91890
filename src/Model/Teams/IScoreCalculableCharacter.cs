namespace Quorvin.Model;

/// A member of any team whose strength counts for the team's grade.
public interface IScoreCalculableCharacter
{
    ulong id { get; set; }
    int position { get; set; }
    int pitcherTurn { get; set; }
    Position.Index Position { get; }
    Character? Character { get; }
    bool IsBenchMember { get; }
    Position.Index PitcherPosition { get; }
}
