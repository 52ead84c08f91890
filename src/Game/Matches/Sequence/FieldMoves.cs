namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// Remembers the positions of the player's team, because the scripts move fielders when a pinch hitter can't play the free
/// position.
sealed class FieldMoves(LogicCore match)
{
    readonly ulong[] before = [.. FieldersIn(match).Select(fielder => fielder.memberId)];

    // Without the pitcher, who is announced separately.
    static IEnumerable<PlayerBase> FieldersIn(LogicCore match) => Enumerable.Range((int)Position.Index.Catcher, MatchCommon.MemberCurrentMax - 1)
        .Select(position => new PlayerBase(match.Simulator!.PlayerTeam().order.PositionAt(position)!, isOpponent: false));

    /// Names the players who have changed position since, or null if nobody has.
    public string? Words
    {
        get
        {
            string[] moves = [.. FieldersIn(match).Where((fielder, place) => fielder.memberId != before[place])
                .Select(fielder => $"{Localize.I.Get($"PositionIndex{fielder.Position}")} {fielder.LastName}")];
            return moves.Length == 0 ? null : Localize.I.Format("MatchFieldMoves", Localize.I.List(moves));
        }
    }
}
