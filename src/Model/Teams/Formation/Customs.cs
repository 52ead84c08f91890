using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// What everybody expects of a team, though it can be a little stronger without.
/// <param name="CaptainPlays">She is one of the nine.</param>
/// <param name="StarterIsTrained">Who begins on the mound has learned to last.</param>
/// <param name="HasCatcher">One sits on the bench.</param>
/// <param name="Relievers">So many pitchers sit there with a job.</param>
/// <param name="Others">So many sit there besides them, or more.</param>
sealed record Customs(bool CaptainPlays, bool StarterIsTrained, bool HasCatcher, int Relievers, int Others)
{
    const int ReliefJobs = 2;

    /// All of them. Nobody more has to sit on the bench for it.
    /// <param name="captain">The girl who leads the team.</param>
    public static Customs All(List<TeamCharacter> now, int captain) =>
        new(Plays(captain, now) || Plays(captain, Player.Team.GetTeamCharacters()), true, true, ReliefJobs, 0);

    /// Those that a team keeps by now. Free seats are there for relievers whom it lacks.
    public static Customs Of(List<TeamCharacter> now, int captain)
    {
        int members = now.CountOnBench(), relievers = Math.Min(ReliefJobs, now.CountRelievers());
        return new(Plays(captain, now), now.HasTrainedStarter(), now.HasCatcherOnBench(),
            Math.Min(ReliefJobs, relievers + now.SeatsOnBench() - members), members - relievers);
    }

    static bool Plays(int girl, List<TeamCharacter> cells) => cells.Exists(cell => cell.IsStartingMember && cell.Character?.CharacterProfileId == girl);
}
