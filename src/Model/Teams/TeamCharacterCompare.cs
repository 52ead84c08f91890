namespace Quorvin.Model;

/// Two cells are equal when they have the same contents.
public sealed class TeamCharacterCompare : IEqualityComparer<TeamCharacter?>
{
    public bool Equals(TeamCharacter? x, TeamCharacter? y) => x == null || y == null
        ? x == y
        : (x.id, x.battingOrder, x.position, x.pitcherTurn) == (y.id, y.battingOrder, y.position, y.pitcherTurn);

    public int GetHashCode(TeamCharacter cell) => (int)cell.id ^ cell.battingOrder ^ cell.position ^ cell.pitcherTurn;
}
