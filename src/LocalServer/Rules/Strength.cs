/*
 * Adds up a number for each member of an order and scales the sum to a tenth. Whole gives a
 * member's full worth from statuses, hidden abilities and active skills; Fit and the bench factors
 * then reduce or raise it by where she is placed. Of does this for a team, InPlace for a single
 * player, and the two treat the bench differently.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What a team is worth, as the game shows it: statuses, hidden abilities and skills of those who play and wait.
static class Strength
{
    const int SpeedParameter = 10000;
    const double WrongPlace = 0.5, Bench = 0.4;
    const int BenchInFull = 3;

    /// <summary>
    /// The index is the suitability from 0 to 4: 0 halves the worth, 3 leaves it whole, 4 adds 5
    /// percent.
    /// </summary>
    static readonly double[] Places = [WrongPlace, 0.85, 0.9, 1, 1.05]; // by suitability

    public static int Of(GameContent content, MatchDetailOrder order)
    {
        var starters = order.characters.Where(member => !member.IsBenchMember).ToArray();
        var bench = order.characters.Where(member => member.IsBenchMember).ToArray();
        // More than three on the bench count together like three of average worth. With five, the
        // share is 3 / 5 = 0.6, so a larger bench of weak players lowers the total.
        double share = bench.Length > BenchInFull ? (double)BenchInFull / bench.Length : 1;
        // Rounded up only once, at the end: 5004 from starters and 1000 from a bench of five give
        // (5004 + 600) * 0.1 = 560.4, so 561.
        return (int)Math.Ceiling((starters.Sum(member => Of(content, member)) + bench.Sum(member => Of(content, member)) * share) * 0.1);
    }

    /// One player's, in the place where she is.
    public static int InPlace(GameContent content, MatchDetailCharacter member) => (int)Math.Ceiling(Math.Ceiling(Whole(content, member) * 0.1) * Fit(member));

    /// How much of it her place leaves her.
    public static double Fit(MatchDetailCharacter member)
    {
        // A waiting fielder has no position to be judged by, so InPlace shows her whole worth. The
        // team's sum uses Bench for her instead.
        if (!Pitches(member) && member.IsBenchMember) return 1;
        // A pitcher may have several turns as bits; x & -x keeps the lowest, so 6 is judged as 2.
        // A missing suitability counts as 0.
        int fit = Pitches(member) ? member.baseballStatus!.PitcherStatus!.suitability?[(Position.PitcherTurn)(member.pitcherTurn & -member.pitcherTurn)] ?? 0
            : member.baseballStatus?.FielderStatus?.suitability?[member.Position] ?? 0;
        return Places[Math.Clamp(fit, 0, Places.Length - 1)];
    }

    /// <summary>
    /// Needs both a turn and pitcher statuses, which is why the code may use PitcherStatus without
    /// a check once this is true.
    /// </summary>
    static bool Pitches(MatchDetailCharacter member) => member.baseballStatus?.PitcherStatus != null && member.pitcherTurn != 0;

    /// <summary>
    /// A pitcher on the bench counts half of her fit, for example 0.9 / 2 = 0.45, and anyone else
    /// there a flat 0.4.
    /// </summary>
    static double Of(GameContent content, MatchDetailCharacter member) =>
        Whole(content, member) * (!member.IsBenchMember ? Fit(member) : Pitches(member) ? Fit(member) / 2 : Bench);

    static double Whole(GameContent content, MatchDetailCharacter member)
    {
        var (fielder, pitcher, pitches) = (member.baseballStatus?.FielderStatus, member.baseballStatus?.PitcherStatus, Pitches(member));
        // Only one set of statuses counts: a member who can do both is rated by her present role.
        double value = pitches ? pitcher!.control + pitcher.stamina + Speed(content, pitcher.ballSpeed)
            : fielder == null ? 0 : fielder.meet + fielder.power + fielder.agility + fielder.defence;
        return value + Hidden(content, member.potential, pitches) + member.skills.Where(skill => skill.active).Sum(skill => content.Table<Model.Master.Skill>().Find(skill.skillId)?.gradePoint ?? 0);
    }

    /// <summary>
    /// Ball speed is on another scale than the other statuses, so a power from the content converts
    /// it before they are added. Without that row it adds nothing.
    /// </summary>
    static double Speed(GameContent content, int speed) => content.Table<CommonEvaluationParameter>().Find(SpeedParameter) is { } power ? Math.Ceiling(Math.Pow(speed, power.value1 / power.value2)) : 0;

    static int Hidden(GameContent content, Potential? potential, bool pitches)
    {
        if (potential == null) return 0;
        var table = content.Table<TeamGradeScorePotentialConversion>();
        return Points(potential.Willpower, row => row.willpower) + Points(potential.Durability, row => row.durability) + Points(potential.Lucky, row => row.lucky)
            + Points(potential.Intelligence, row => row.intelligence) + Points(potential.Throwing, row => row.throwing) + Points(potential.BaseRunning, row => row.baseRunning)
            + Points(potential.BaseStealing, row => row.baseStealing) + Points(potential.Leadership, row => row.leadership) + Points(potential.Resiliency, row => row.resiliency)
            + Points(potential.Stretch, row => row.stretch) + Points(potential.Sharpness, row => row.sharpness) + Points(potential.Quick, row => row.quick);

        // Pitchers and fielders have their own rows for the same rank; a rank without a row gives
        // 0.
        int Points(PotentialRank rank, Func<TeamGradeScorePotentialConversion, int> column) => table.FirstOrDefault(row => row.isPitcher == pitches && row.rank == rank.Value) is { } found ? column(found) : 0;
    }
}
