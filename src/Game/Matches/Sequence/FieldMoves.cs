namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// Remembers who of the player's stands where. Whoever has batted for somebody may not know her position, and the scripts send others there.
sealed class FieldMoves(LogicCore match)
{
    readonly ulong[] before = [.. FieldersIn(match).Select(fielder => fielder.memberId)];

    // Without the pitcher, who is announced by herself.
    static IEnumerable<PlayerBase> FieldersIn(LogicCore match) => Enumerable.Range((int)Position.Index.Catcher, MatchCommon.MemberCurrentMax - 1)
        .Select(position => new PlayerBase(match.Simulator!.PlayerTeam().order.PositionAt(position)!, isOpponent: false));

    /// Who has gone where since. Null when nobody has.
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
