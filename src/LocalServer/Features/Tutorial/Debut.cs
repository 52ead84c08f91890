namespace Quorvin.LocalServer;

/// The first match of a girl who has only just come.
static class Debut
{
    /// She plays where she is at home. Whoever stood there takes her seat, and nobody else moves: the player knows these nine.
    public static void Begin(Save save, TeamCharacter seat)
    {
        if (save.Cards.Look(seat.id)?.CharacterMaster is { } girl && save.Team.Characters.Find(cell => cell.position == (int)girl.MainPosition) is { } place)
            (place.id, seat.id) = (seat.id, place.id);
    }
}
