namespace Quorvin;

/// The other side of a match. Modes that tell of it in their own way have the same.
public static class Opponents
{
    extension(MatchDetail opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order);
    }
}
