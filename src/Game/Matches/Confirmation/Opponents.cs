namespace Quorvin;

/// The opponents of matches, also for modes with their own screen for them.
public static class Opponents
{
    extension(MatchDetail opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order);
    }
}
