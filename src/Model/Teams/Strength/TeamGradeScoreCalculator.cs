/*
 * Calculates a team's strength from its members and its shared bonuses. The constructor does all
 * the work: it drops empty places, creates a calculator for each starter and bench member, and
 * stores the sums in ResultDetail. Result derives the totals from these sums and can compare
 * itself with an earlier result to show the effect of a longer bench.
 */
using Quorvin.Model;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.Order;

/// The strength of a whole team: starters, bench, and bonuses.
public class TeamGradeScoreCalculator
{
    /// A longer bench counts like this number of members with its average strength.
    const int BenchInFull = 3;

    readonly List<StartingCalculator> startingCalcs;
    readonly List<BenchCalculator> benchCalcs;

    public TeamGradeScoreCalculator(Argument arg)
    {
        // Empty places are dropped first, so they neither count as members nor reduce the share of
        // the bench.
        var members = arg.characters.Where(member => member is { id: not 0, Character: not null }).ToList();
        // Both lists must be complete before ResultDetail is created, because Sum reads them.
        startingCalcs = [.. members.Where(member => !member.IsBenchMember).Select(member => new StartingCalculator(member))];
        benchCalcs = [.. members.Where(member => member.IsBenchMember).Select(member => new BenchCalculator(member))];
        ResultDetail = new()
        {
            Members = members.Count,
            NineScore = startingCalcs.Sum(member => member.ShownScore),
            BenchScore = ScoreParts.Shown(benchCalcs.Sum(member => member.Score) * ShareOfBench(benchCalcs.Count)),
            InbornSkillScore = Sum(member => member.InbornSkillScore),
            AvailableSkillScore = Sum(member => member.AvailableSkillScore),
            TeamSkillScore = arg.teamSkill?.GradePoint ?? 0,
            BuddyAchievementSkillScore = arg.buddyAchievements?.GetSkillEvaluation(
                [.. arg.characters.Select(member => member.Character).OfType<Character>().Select(character => character.CharacterProfileId)]) ?? 0,
            EmblemSkillScore = arg.emblems?.GetSkillEvaluation() ?? 0,
            CaptainSkillScore = arg.captainSkills?.GetSkillEvaluation() ?? 0,
        };
    }

    public Result ResultDetail { get; }

    /// The factor for the members of a bench of this size.
    public static float ShareOfBench(int members) => members <= BenchInFull ? 1 : (float)BenchInFull / members;

    int Sum(Func<MemberCalculatorBase, int> part)
    {
        // With five on the bench the share is 3 / 5: a bench sum of 1000 counts as 600, and with
        // 4000 from the starters the displayed value is 460. The conversion to a tenth comes last,
        // so this sum is rounded up only once.
        float bench = benchCalcs.Sum(part) * ShareOfBench(benchCalcs.Count);
        return ScoreParts.Shown(startingCalcs.Sum(part) + bench);
    }

    /// <summary>
    /// The input for one calculation. The bonus lists and teamSkill may stay null and then add 0,
    /// but characters is required.
    /// </summary>
    public class Argument
    {
        public List<IScoreCalculableCharacter> characters = [];
        public TeamSkill? teamSkill;
        public List<BuddyAchievement>? buddyAchievements;
        public List<Emblem>? emblems;
        public List<Skill>? captainSkills;
    }

    public class Result
    {
        public int Members;
        public int NineScore;
        public int BenchScore;
        /// <summary>
        /// The two skill scores are a breakdown of points that NineScore and BenchScore already
        /// contain, so they aren't added to the total again.
        /// </summary>
        public int InbornSkillScore;
        public int AvailableSkillScore;
        public int TeamSkillScore;
        public int BuddyAchievementSkillScore;
        public int EmblemSkillScore;
        public int CaptainSkillScore;

        public int CharacterScore => NineScore + BenchScore;
        /// <summary>
        /// Calculated as the remainder, so that status and skills add up exactly to CharacterScore
        /// despite the separate rounding.
        /// </summary>
        public int StatusScore => CharacterScore - InbornSkillScore - AvailableSkillScore;
        public int TeamScore => TeamSkillScore + BuddyAchievementSkillScore + EmblemSkillScore + CaptainSkillScore;
        public int TotalScore => CharacterScore + TeamScore;

        /// A girl on a free seat has lowered the average of the bench.
        public bool IsLoweredByBench(Result before) => HasLongerBench(before) && TotalScore < before.TotalScore;

        /// Nevertheless, the nine starters aren't weaker.
        public bool HasLongerBench(Result before) => Members > before.Members && NineScore >= before.NineScore;
    }
}
