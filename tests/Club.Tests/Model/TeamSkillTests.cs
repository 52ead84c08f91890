/*
 * Checks how TeamSkillOracle ranks a team against rows of requirements, and how BonusProgress
 * measures the way to the next row. Member stands in for a real character, and Starters builds
 * nine of them, which a test then alters one by one. Most tests bring their own rows, so the
 * expected ranks can be worked out from the test alone; those that use the real tables open the
 * school first. Check turns progress into text for the tests about the next row.
 */
using Quorvin.Dialog.CharacterSort;
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model;

using TeamSkillType = TeamSkillOracle.TeamSkillType;

public class TeamSkillTests
{
    /// <summary>
    /// Defence and Power are numbers of status types, and Key is the skill that eases a requirement
    /// in the rows below.
    /// </summary>
    const int Defence = 4, Power = 2, Key = 77;

    /// <summary>
    /// The same Status answers for every type, so a test needn't care which one a row asks for.
    /// Place 0 is the bench, and Job holds the pitcher's turns as bits.
    /// </summary>
    sealed record Member(int battingOrder, int Place, int Score, float Status = 0, Enum.Element Element = Enum.Element.Wind, int Skill = 0,
        int Job = 0) : ITeamMember
    {
        public Position.Index Position => (Position.Index)Place;
        public Position.PitcherTurn PitcherTurn => (Position.PitcherTurn)Job;
        public int EvaluationScore => Score;
        public float FetchStatusByType(int type) => Status;
        public bool HasSkill(int skillId) => skillId == Skill;
    }

    /// <summary>
    /// Batting order and position are both n, and the element is Wind unless the change says
    /// otherwise. The change gets the batting order and returns an altered copy.
    /// </summary>
    static List<ITeamMember> Starters(int score, Func<int, Member, Member>? change = null) =>
        [.. Enumerable.Range(1, 9).Select(n => new Member(n, n, score)).Select(member => change?.Invoke(member.battingOrder, member) ?? member)];

    /// <summary>
    /// Rank 2 wants nine members with 300, so a ninth with 120 spoils it. The other eight still
    /// meet rank 1, which wants two with 100.
    /// </summary>
    [Theory]
    [InlineData(300, 300, 2)]
    [InlineData(300, 120, 1)]
    [InlineData(100, 0, 1)]
    [InlineData(99, 0, 0)]
    public void The_base_rank(int eight, int ninth, int rank)
    {
        var rows = new TeamSkillRank[] { new() { rank = 1, requireEvaluationScore = 100, requireCharacterCount = 2 },
            new() { rank = 2, requireEvaluationScore = 300, requireCharacterCount = 9 } };
        Assert.Equal(rank, TeamSkillOracle.CalculateRank(Starters(eight, (n, member) => n == 9 ? member with { Score = ninth } : member), rows));
    }

    [Theory]
    [InlineData(1, false, false, 0)] // the rank in the row is above the team's
    [InlineData(2, false, false, 0)]
    [InlineData(2, false, true, 2)]
    [InlineData(4, false, false, 2)]
    [InlineData(4, true, true, 0)]
    public void Starters_of_one_element(int baseRank, bool stranger, bool key, int rank)
    {
        // Rank 2 needs a base rank of 4, or just 2 if a starter has the key skill. Rank 3 also
        // wants a member from the bench, and as this team has none, it isn't reached at any base
        // rank.
        var rows = new TeamSkillElementCount[] { new() { rank = 2, element = 2, preferentialSkillId = Key, rankWithoutPreferentialSkill = 4 },
            new() { rank = 3, element = 2, addBenchCount = 1 } };
        var team = Starters(0,
            (n, member) => member with { Element = stranger && n == 9 ? Enum.Element.Moon : Enum.Element.Wind, Skill = key && n == 3 ? Key : 0 });
        var bonus = TeamSkillOracle.CalculateElementRank(team, baseRank, rows);
        Assert.Equal(rank == 0 ? ElementBonus.NoneBonus : new(rank, Enum.Element.Wind), bonus);
    }

    [Theory]
    [InlineData(59.2f, 0, 2)] // counts as 60
    [InlineData(59f, 0, 1)]
    [InlineData(50f, Key, 2)]
    [InlineData(20f, Key, 0)]
    public void Three_batters_in_a_row(float status, int skill, int rank)
    {
        // Three batters share the element, and their average decides: 59.2 is rounded up to 60,
        // while 59 only meets the 30 of rank 1. One owner of the key skill lowers the 60 to 50.
        var rows = new TeamSkillElementBattingOrder[]
        {
            new() { rank = 1, element = 2, targetBattingOrder = "Lead", requireStatusType = Power, requireStatusAverage = 30 },
            new() { rank = 2, element = 2, targetBattingOrder = "Lead", requireStatusType = Power, requireStatusAverage = 60, preferentialSkillId = Key,
                preferentialStatusAverage = 50 },
        };
        var team = Starters(0, (n, member) => member with { Status = status, Skill = n == 2 ? skill : 0 });
        var lead = TeamSkillElementBattingOrder.TargetBattingOrderType.Lead;
        // A group of one element with too low an average has rank 0 and still names its element. A
        // group that lacks a batter has no bonus at all.
        Assert.Equal(new(rank, Enum.Element.Wind), TeamSkillOracle.CalculateBattingOrderRank(team, lead, 2, rows));
        Assert.Equal(ElementBonus.NoneBonus, TeamSkillOracle.CalculateBattingOrderRank([.. team.Skip(1)], lead, 2, rows));
    }

    [Theory]
    [InlineData(1, 2, 4, 3)]
    [InlineData(1, 2, 0, 2)] // the better row requires a closer
    [InlineData(5, 2, 0, 2)] // a starter can't be the closer
    [InlineData(1, 0, 4, 0)]
    public void Pitchers(int first, int second, int third, int rank)
    {
        // The jobs are bits: 1 starter, 2 receiver, 4 closer. The plain row also needs a starter
        // and a receiver, so 1, 0, 4 gives nothing. In 5, 2, 0 the closer's bit is on the starter
        // and doesn't count, which leaves rank 2.
        var rows = new TeamSkillPitcher[] { new() { rank = 2, requireEvaluationScore = 100 },
            new() { rank = 3, requireEvaluationScore = 100, targetReliefSetting = "StarterReliefCloser" } };
        List<ITeamMember> team = [new Member(1, 1, 100, Job: first), new Member(10, 0, 100, Job: second), new Member(11, 0, 100, Job: third)];
        Assert.Equal(rank, TeamSkillOracle.CalculatePitcherRank(team, 5, rows));
    }

    [Fact]
    public void What_has_changed()
    {
        var before = new TeamSkill.TeamSkill { Rank = 1, DefenseBonus = { CenterLineRank = 2, InfielderRank = 2 },
            OffenseBonus = { ElementRank = ElementBonus.NoneBonus, LeadRank = ElementBonus.NoneBonus } };
        var after = new TeamSkill.TeamSkill { Rank = 2, DefenseBonus = { CenterLineRank = 1, InfielderRank = 1 },
            OffenseBonus = { ElementRank = ElementBonus.NoneBonus, LeadRank = new(0, Enum.Element.Moon) } };
        // A fall counts as a change just like a rise, and so does a new element at rank 0. The
        // infielders' rank changes too but has no entry of its own here.
        Assert.Equal([TeamSkillType.Base, TeamSkillType.Lead, TeamSkillType.CenterLine], before.GetBonusTypeDiff(after));
    }

    [Fact]
    public void The_real_tables_give_a_strong_team_more()
    {
        School.Open();
        var weak = TeamSkillOracle.GetAffectTeamSkillInformation(Starters(300), TeamSkillTables.Current, Defence);
        // Job 7 sets all three bits, and only for the girl on the mound. All nine share the
        // element Wind, so the bonuses for elements are within reach.
        var strong =
            TeamSkillOracle.GetAffectTeamSkillInformation(Starters(3000, (_, member) => member with { Status = 9000, Job = member.Place == 1 ? 7 : 0 }),
                TeamSkillTables.Current, Defence);
        Assert.True(strong.GradePoint > weak.GradePoint);
        Assert.True(strong.Rank > weak.Rank);
        Assert.True(strong.OffenseBonus.LeadRank.Rank > 0 && strong.DefenseBonus.CenterLineRank > 0);
        Assert.NotEqual("", strong.OffenseBonus.LeadBonus.ConditionDescription);
    }

    [Fact]
    public void Lists_can_be_filtered_by_what_team_skills_ask_for()
    {
        School.Open();
        var conditions = TeamSkillExtensions.GetFilterSelectableConditions();
        // The tables may ask for the same thing in several rows, but a filter must offer it once.
        Assert.Equal(conditions.Count, conditions.DistinctBy(condition => (condition.ConditionType, condition.ConditionSubId, condition.ConditionValue))
            .Count());
        // Among the gold skills there are both conditions that suit the ideal and ones that don't;
        // ordering puts false first.
        Assert.Equal([false, true], conditions.Where(condition => condition.ConditionType == FilterConditionType.GoldSkill)
            .Select(TeamSkillExtensions.ConditionNotForIdeal).Distinct().Order());
        Assert.Contains(conditions, condition => condition.ConditionType == FilterConditionType.HasSkill);
    }

    [Theory]
    [InlineData(0, "10/60")]        // each hitter is rounded up, and their average down
    [InlineData(Key, "10/50")]
    public void The_way_to_a_better_group_of_batters(int skill, string progress)
    {
        // The group is made of batters 4 to 6. 10.2, 10.2 and 9 become 11, 11 and 9, and 31 / 3 is
        // cut to 10. Without rounding each one first, it would be 9. The 99 of the others must not
        // get in.
        var next = new TeamSkillElementBattingOrder { rank = 2, targetBattingOrder = "Cleanup", requireStatusAverage = 60, preferentialSkillId = Key,
            preferentialStatusAverage = 50 };
        Check(progress, next, Starters(0, (n, member) => member with { Status = n is 4 or 5 ? 10.2f : n == 6 ? 9 : 99, Skill = n == 5 ? skill : 0 }), 5);
        // An empty team has progress 0 and doesn't divide by zero.
        Check("0/60", next, [], 5);
    }

    /// <summary>
    /// The goal is nine starters plus one from the bench, and eight share the element. A base rank
    /// of 3 is below the 4 needed without the skill, so no progress is given.
    /// </summary>
    [Theory]
    [InlineData(3, 0, null)]        // without the skill, the rank can't be reached
    [InlineData(4, 0, "8/10")]
    [InlineData(3, Key, "8/10")]
    public void The_way_to_a_team_of_one_element(int baseRank, int skill, string? progress) => Check(progress,
        new TeamSkillElementCount { rank = 2, element = 2, addBenchCount = 1, preferentialSkillId = Key, rankWithoutPreferentialSkill = 4 },
        Starters(0, (n, member) => member with { Element = n == 9 ? Enum.Element.Moon : Enum.Element.Wind, Skill = skill }), baseRank);

    /// <summary>
    /// Seven starters share Wind. The bench member has it too but isn't counted, and the goal stays
    /// at nine.
    /// </summary>
    [Fact]
    public void The_way_to_the_first_star_for_an_element_counts_the_starters_who_share_it() => Assert.Equal(new(7, 9), BonusProgress.OfElement(
        [.. Starters(0, (n, member) => member with { Element = n > 7 ? Enum.Element.Moon : Enum.Element.Wind }),
            new Member(10, 0, 0, Element: Enum.Element.Wind)]));

    /// <summary>
    /// The starter counts, and the receiver misses the score by one point. Of the two closers one
    /// counts, and only if the row asks for a closer. The last member is a fielder and is ignored
    /// despite her score.
    /// </summary>
    [Theory]
    [InlineData("Starter,Receiver", "1/2")]
    [InlineData("Starter,Receiver,Closer", "2/3")]     // one closer at most
    public void The_way_to_better_pitchers(string jobs, string progress) => Check(progress,
        new TeamSkillPitcher { rank = 2, targetReliefSetting = jobs, requireEvaluationScore = 100 },
        [new Member(9, 1, 100, Job: 1), new Member(10, 0, 99, Job: 2), new Member(11, 0, 100, Job: 4), new Member(12, 0, 100, Job: 4), new Member(1, 5, 100)],
        5);

    /// <summary>
    /// A null text stands for a row that gives no progress at all, which is different from a
    /// progress of 0.
    /// </summary>
    static void Check(string? progress, TeamSkillBonusRow next, List<ITeamMember> members, int baseRank) =>
        Assert.Equal(progress, BonusProgress.Of(next, members, baseRank) is { } reached ? $"{reached.Value}/{reached.Goal}" : null);
}
