using Quorvin.Model;

namespace Quorvin.LocalServer;

/// The first match of a girl who has only just come.
static class Debut
{
    /// She plays where the team is strongest with her. Whoever stood there takes her seat, and nobody else moves: the player knows these nine.
    /// <returns>Her place, and who has left it.</returns>
    public static (Position.Index Position, Character? Relieved) Begin(Save save, TeamCharacter seat)
    {
        var girl = save.Cards[seat.id];
        var place = save.Team.Characters.FindAll(cell => cell.IsStartingMember && cell.IsOpenTo(girl)).MaxBy(cell =>
        {
            Swap(cell);
            int strength = Orders.Of(save, save.Team).teamGradeScore;
            Swap(cell);
            return strength;
        })!;
        Swap(place);
        return (place.Position, save.Cards.Look(seat.id));

        void Swap(TeamCharacter cell) => (cell.id, seat.id) = (seat.id, cell.id);
    }
}
