using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The first match of a girl who has just joined.
static class Debut
{
    /// She plays in her own position, and bats where the best line-up would place her. The girl who had that position waits on the
    /// bench. All others stay, because the player knows them.
    public static void Begin(Save save, TeamCharacter seat)
    {
        var girl = save.Cards[seat.id];
        var starters = save.Team.Characters.FindAll(cell => cell.IsStartingMember);
        var place = starters.Find(cell => cell.position == girl.CharacterMaster!.thumbnailPrimaryPosition)!;
        (place.id, seat.id) = (seat.id, place.id);
        // Uses the data for matches, because the server has no other access to their values.
        var nine = Orders.Of(save, save.Team).characters.ToDictionary(member => member.id, member => member.Character);
        int turn = AutoFormation.ReorderStartingMember(starters.ConvertAll(cell => cell.PlayedBy(nine[cell.id])))
            .Find(cell => cell.id == girl.id)!.battingOrder;
        var other = starters.Find(cell => cell.battingOrder == turn)!;
        (other.battingOrder, place.battingOrder) = (place.battingOrder, turn);
    }
}
