using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Who has to sit on the bench, though a team can be a little stronger without.
/// <param name="Relievers">So many pitchers sit there with a job.</param>
/// <param name="Others">So many sit there besides them, or more.</param>
sealed record Customs(int Relievers, int Others)
{
    const int ReliefJobs = 2;

    /// All pitchers' jobs are taken, and nobody more has to sit there.
    public static readonly Customs All = new(ReliefJobs, 0);

    /// Nobody loses her seat. Free ones are there for relievers whom the team lacks.
    public static Customs Of(List<TeamCharacter> now)
    {
        int members = now.CountOnBench(), relievers = Math.Min(ReliefJobs, now.CountRelievers());
        return new(Math.Min(ReliefJobs, relievers + now.SeatsOnBench() - members), members - relievers);
    }
}
