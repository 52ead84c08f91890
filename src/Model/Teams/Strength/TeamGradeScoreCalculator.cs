using Quorvin.Model;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.Order;

/// The strength of a whole team: starters, bench, and what they have together.
public class TeamGradeScoreCalculator
{
    /// So many relievers of a bench count, and as many fielders. Whoever sits down beside them costs the team nothing.
    public const int CountingOfEach = 2;

    /// What of them counts.
    public const float ShareOfBench = 0.75f;

    readonly List<StartingCalculator> startingCalcs;
    readonly List<BenchCalculator> benchCalcs;

    public TeamGradeScoreCalculator(Argument arg)
    {
        var members = arg.characters.Where(member => member is { id: not 0, Character: not null }).ToList();
        startingCalcs = [.. members.Where(member => !member.IsBenchMember).Select(member => new StartingCalculator(member))];
        benchCalcs = CountingOf(members.Where(member => member.IsBenchMember));
        ResultDetail = new()
        {
            NineScore = startingCalcs.Sum(member => member.ShownScore),
            BenchScore = ScoreParts.Shown(benchCalcs.Sum(member => member.Score) * ShareOfBench),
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

    public static List<BenchCalculator> CountingOf(IEnumerable<IScoreCalculableCharacter> bench) =>
    [
        .. bench.Select(member => new BenchCalculator(member)).Where(member => member.HasPitchingRole || member.Chara!.Character!.IsFielder())
            .GroupBy(member => member.HasPitchingRole).SelectMany(kind => kind.OrderByDescending(member => member.Score).Take(CountingOfEach)),
    ];

    int Sum(Func<MemberCalculatorBase, int> part) => ScoreParts.Shown(startingCalcs.Sum(part) + benchCalcs.Sum(part) * ShareOfBench);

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
        public int NineScore;
        public int BenchScore;
        public int InbornSkillScore;
        public int AvailableSkillScore;
        public int TeamSkillScore;
        public int BuddyAchievementSkillScore;
        public int EmblemSkillScore;
        public int CaptainSkillScore;

        public int CharacterScore => NineScore + BenchScore;
        public int StatusScore => CharacterScore - InbornSkillScore - AvailableSkillScore;
        public int TeamScore => TeamSkillScore + BuddyAchievementSkillScore + EmblemSkillScore + CaptainSkillScore;
        public int TotalScore => CharacterScore + TeamScore;
    }
}
