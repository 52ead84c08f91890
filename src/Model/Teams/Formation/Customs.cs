using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Requirements for the bench, even if the team could be a little stronger without them.
/// <param name="Relievers">The minimum number of pitchers with a role.</param>
/// <param name="Others">The minimum number of other girls.</param>
sealed record Customs(int Relievers, int Others)
{
    const int ReliefJobs = 2;

    /// All pitching roles are filled; there are no other requirements.
    public static readonly Customs All = new(ReliefJobs, 0);

    /// Nobody loses her seat. Free seats are for missing relievers.
    public static Customs Of(List<TeamCharacter> now)
    {
        int members = now.CountOnBench(), relievers = Math.Min(ReliefJobs, now.CountRelievers());
        return new(Math.Min(ReliefJobs, relievers + now.SeatsOnBench() - members), members - relievers);
    }
}
