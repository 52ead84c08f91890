namespace Quorvin.Model;

/// Who plays, but doesn't keep up with the rest of the line-up. One of them may cost a match that the team should win.
public static class WeakLinks
{
    // Of the average in the field.
    const double Enough = 0.8;

    // Where a line-up has its best bats.
    const int Third = 3, Fifth = 5;

    static List<TeamCharacter> Fielders =>
        Player.Team.GetTeamCharacters().FindAll(cell => cell is { IsStartingMember: true, Character: not null } && !IsPitcher(cell));

    /// Pitchers who don't stand up to a school of that strength either.
    public static List<TeamCharacter> OnMound(int rival)
    {
        double needed = Needed * Math.Min(1, rival / (double)Math.Max(1, Player.Team.StrengthWith()));
        return Player.Team.GetTeamCharacters()
            .FindAll(cell => cell is { Plays: true, Character: not null } && IsPitcher(cell) && cell.EvaluationScore < needed);
    }

    /// Batters who fill the places of the best.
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
