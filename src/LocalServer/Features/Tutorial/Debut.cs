namespace Quorvin.LocalServer;

/// The first match of a girl who has only just come.
static class Debut
{
    /// She plays where she is at home. Whom she relieves moves on to where the team is strongest then, and whoever stood there takes the newcomer's seat.
    public static void Begin(Save save, TeamCharacter seat)
    {
        var cells = save.Team.Characters;
        if (save.Cards.Look(seat.id)?.CharacterMaster is not { } girl
            || cells.Find(cell => cell.position == (int)girl.MainPosition) is not { } place
            || save.Cards.Look(place.id)?.CharacterMaster is not { } relieved) return;
        Swap(place);
        Swap(cells.Where(cell => cell != place && LineUpRules.MayStand(relieved.IsPitcher(), relieved.IsFielder(), cell.Position, cell.PitcherTurn))
            .MaxBy(StrengthWithHer)!);

        void Swap(TeamCharacter cell) => (cell.id, seat.id) = (seat.id, cell.id);

        int StrengthWithHer(TeamCharacter cell)
        {
            Swap(cell);
            int strength = Orders.Of(save, save.Team).teamGradeScore;
            Swap(cell);
            return strength;
        }
    }
}
