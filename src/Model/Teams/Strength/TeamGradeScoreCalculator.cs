using Quorvin.Model;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.Order;

/// The strength of a whole team: starters, bench, and what they have together.
public class TeamGradeScoreCalculator
{
    /// A longer bench counts as if it had so many members of its average strength.
    const int BenchInFull = 3;

    readonly List<StartingCalculator> startingCalcs;
    readonly List<BenchCalculator> benchCalcs;

    public TeamGradeScoreCalculator(Argument arg)
    {
        var members = arg.characters.Where(member => member is { id: not 0, Character: not null }).ToList();
        startingCalcs = [.. members.Where(member => !member.IsBenchMember).Select(member => new StartingCalculator(member))];
        benchCalcs = [.. members.Where(member => member.IsBenchMember).Select(member => new BenchCalculator(member))];
        var (inborn, available) = (Shown(Sum(member => member.InbornSkillScore)), Shown(Sum(member => member.AvailableSkillScore)));
        ResultDetail = new()
        {
            // The rest, so that the parts add up to what stands beside the players.
            StatusScore = (int)MathF.Ceiling(Sum(member => member.ShownScore)) - inborn - available,
            InbornSkillScore = inborn,
            AvailableSkillScore = available,
            TeamSkillScore = arg.teamSkill?.GradePoint ?? 0,
            BuddyAchievementSkillScore = arg.buddyAchievements?.GetSkillEvaluation(
                [.. arg.characters.Select(member => member.Character).OfType<Character>().Select(character => character.CharacterProfileId)]) ?? 0,
            EmblemSkillScore = arg.emblems?.GetSkillEvaluation() ?? 0,
            CaptainSkillScore = arg.captainSkills?.GetSkillEvaluation() ?? 0,
        };
    }

    public Result ResultDetail { get; }

    /// How much of what each is worth on a bench of so many counts.
    public static float ShareOfBench(int members) => members <= BenchInFull ? 1 : (float)BenchInFull / members;

    float Sum(Func<MemberCalculatorBase, int> part) => startingCalcs.Sum(part) + benchCalcs.Sum(part) * ShareOfBench(benchCalcs.Count);

    static int Shown(float raw) => (int)MathF.Ceiling(raw * 0.1f);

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
        public int StatusScore;
        public int InbornSkillScore;
        public int AvailableSkillScore;
        public int TeamSkillScore;
        public int BuddyAchievementSkillScore;
        public int EmblemSkillScore;
        public int CaptainSkillScore;

        public int CharacterScore => StatusScore + InbornSkillScore + AvailableSkillScore;
        public int TeamScore => TeamSkillScore + BuddyAchievementSkillScore + EmblemSkillScore + CaptainSkillScore;
        public int TotalScore => CharacterScore + TeamScore;
    }
}
