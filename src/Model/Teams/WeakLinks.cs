namespace Quorvin.Model;

/// Players who are much weaker than the rest of the line-up. One of them may cost the team a match that it should win.
public static class WeakLinks
{
    // Relative to the average in the field.
    const double Enough = 0.8;

    // The places of the best batters.
    const int Third = 3, Fifth = 5;

    static List<TeamCharacter> Fielders =>
        Player.Team.GetTeamCharacters().FindAll(cell => cell is { IsStartingMember: true, Character: not null } && !IsPitcher(cell));

    /// Pitchers who are also too weak against a school of that strength.
    public static List<TeamCharacter> OnMound(int rival)
    {
        double needed = Needed * Math.Min(1, rival / (double)Math.Max(1, Player.Team.StrengthWith()));
        return Player.Team.GetTeamCharacters()
            .FindAll(cell => cell is { Plays: true, Character: not null } && IsPitcher(cell) && cell.EvaluationScore < needed);
    }

    /// Weak batters in the places for the best.
    public static List<TeamCharacter> InMiddleOfOrder
    {
        get
        {
            double needed = Needed;
            return Fielders.FindAll(cell => cell.battingOrder is >= Third and <= Fifth && cell.EvaluationScore < needed);
        }
    }

    static double Needed => Enough * Fielders.Select(cell => cell.EvaluationScore).DefaultIfEmpty().Average();

    static bool IsPitcher(TeamCharacter cell) => Position.IsPositionRelatePitcher(cell.TargetPosition);
}
