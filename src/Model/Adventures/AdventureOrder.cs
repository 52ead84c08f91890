using Quorvin.Model;

namespace Quorvin.Adventure;

/// The companions on a journey, and their positions. Empty positions are left out.
public sealed class AdventureOrder
{
    public List<TeamCharacter> OrderCharacters { get; }

    /// 0 while none of the companions is captain.
    public ulong CaptainId { get; }

    public AdventureOrder(List<AdventureCharacterInfo> company)
    {
        OrderCharacters = company.ConvertAll(girl => new TeamCharacter
        {
            id = girl.userCharacterId, battingOrder = girl.battingOrder, position = girl.position, pitcherTurn = girl.pitcherTurn,
        });
        CaptainId = company.FindLast(girl => girl.isCaptain)?.userCharacterId ?? 0;
    }

    public AdventureOrder(List<TeamCharacter> cells, ulong captainId) => (OrderCharacters, CaptainId) = (cells, captainId);

    public static AdventureOrder CreateWithoutEmpty(List<TeamCharacter> origin, ulong captainId) => new(origin.FindAll(cell => cell.id != 0), captainId);

    public List<AdventureCharacterInfo> ToInfoList() => OrderCharacters.ConvertAll(cell => new AdventureCharacterInfo
    {
        userCharacterId = cell.id, battingOrder = cell.battingOrder, position = cell.position, pitcherTurn = cell.pitcherTurn, isCaptain = cell.id == CaptainId,
    });

    /// Includes all nine positions. Helpers fill those without a companion.
    public List<TeamCharacter> WithOpenPlaces()
    {
        List<TeamCharacter> cells = [.. OrderCharacters];
        for (int n = 1; n <= MyOrder.StartingMemberOrderMax; n++)
            if (!cells.Exists(cell => cell.battingOrder == n)) cells.Add(new() { battingOrder = n });
        return FillEmptyPosition(cells);
    }

    /// Assigns the free positions to the empty places in the line-up, the pitcher first.
    public static List<TeamCharacter> FillEmptyPosition(List<TeamCharacter> cells)
    {
        var open = new Queue<TeamCharacter>(cells.FindAll(cell => cell.id == 0 && cell.battingOrder <= MyOrder.StartingMemberOrderMax)
            .OrderBy(cell => cell.battingOrder));
        foreach (var cell in open) (cell.position, cell.pitcherTurn) = ((int)Position.Index.Bench, 0);
        foreach (var position in Position.FielderIndices.Prepend(Position.Index.Pitcher))
            if (open.Count > 0 && !cells.Exists(cell => cell.Position == position))
                (open.Peek().position, open.Dequeue().pitcherTurn) = ((int)position, (int)Position.GetPitcherTurnFromPosition(position));
        return cells;
    }

    /// The id of a helper in a match. It is higher than those of the companions, so that they can't be confused.
    public ulong IdOf(AdventureDefaultOrderCharacterInfo townsperson) => OrderCharacters.Select(cell => cell.id).DefaultIfEmpty().Max() + townsperson.id;
}
