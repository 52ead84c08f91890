/*
 * Measures how far a line-up is from a rank, as a current value and a goal. The overloads of Of
 * choose the measure by the kind of row: a count of members, an average status or a count of
 * pitchers. Average and OfPitchers first narrow the members down, then let HasPreferred decide
 * between the two requirements of the row. Nothing is stored, so the result has to be calculated
 * again after a change of members.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

/// The progress of a line-up towards a rank of a bonus: the current and the required value.
public readonly record struct BonusProgress(int Value, int Goal)
{
    /// <summary>
    /// A goal of 0 or less counts as reached, which also avoids a division by zero. 3 of 4 gives
    /// 0.75, and 6 of 4 is capped at 1.
    /// </summary>
    public float Share => Goal <= 0 ? 1 : Math.Clamp((float)Value / Goal, 0, 1);

    /// <summary>
    /// Counts whoever is passed in, bench included, so the caller decides who takes part.
    /// </summary>
    public static BonusProgress Of(TeamSkillRank next, IReadOnlyList<ITeamMember> members) =>
        new(members.Count(member => member.EvaluationScore >= next.requireEvaluationScore), next.requireCharacterCount);

    /// The number of starters with the most common element.
    public static BonusProgress OfElement(IEnumerable<ITeamMember> members) => new(
        members.Where(member => member.battingOrder <= MyOrder.StartingMemberOrderMax).CountBy(member => member.Element)
            .Select(element => element.Value).DefaultIfEmpty().Max(),
        MyOrder.StartingMemberOrderMax);

    /// Null while a required skill is missing.
    public static BonusProgress? Of(TeamSkillBonusRow next, IReadOnlyList<ITeamMember> members, int baseRank) => next switch
    {
        TeamSkillElementCount row => row.HasPreferentialSkill && baseRank < row.rankWithoutPreferentialSkill && !HasPreferred(row, members)
            ? null : new(members.Count(member => (int)member.Element == row.element), row.RequireAllCount),
        TeamSkillElementBattingOrder row => Average(row, row.requireStatusType, row.requireStatusAverage, row.preferentialStatusAverage,
            [.. members.Where(member => TeamSkillOracle.GetTargetBattingOrder(row.TargetBattingOrder).Contains(member.battingOrder))]),
        TeamSkillPosition row => Average(row, SharedConstants.I.statusType.defence, row.requireStatusAverage, row.preferentialStatusAverage,
            [.. members.Where(member => TeamSkillOracle.GetTargetPosition(row.TargetPosition).Contains(member.Position))]),
        TeamSkillPitcher row => OfPitchers(row, members),
        _ => null,
    };

    /// <summary>
    /// Each status is rounded up before averaging, and the average is then cut off: 70.2 and 72
    /// become 71 and 72, average 71.5, result 71. Without members the value is 0, because Average
    /// would throw on an empty list.
    /// </summary>
    static BonusProgress Average(TeamSkillBonusRow row, int status, int required, int preferential, List<ITeamMember> members) => new(
        members.Count == 0 ? 0 : (int)members.Average(member => Math.Ceiling(member.FetchStatusByType(status))),
        HasPreferred(row, members) ? preferential : required);

    /// <summary>
    /// At most one closer is counted, and only if the row needs one; the goal is then 3 instead of
    /// 2. Pitchers with other jobs don't count, however strong they are.
    /// </summary>
    static BonusProgress OfPitchers(TeamSkillPitcher row, IReadOnlyList<ITeamMember> members)
    {
        List<ITeamMember> pitchers =
        [
            .. members.Where(member => JobOf(member) is Position.Index.Starting or Position.Index.Receiver),
            .. row.NeedCloser ? members.Where(member => JobOf(member) == Position.Index.Closer).Take(1) : [],
        ];
        // The preferred skill is looked for among the chosen pitchers only, so a batter who has it
        // doesn't change the required score.
        int required = HasPreferred(row, pitchers) ? row.preferentialEvaluationScore : row.requireEvaluationScore;
        return new(pitchers.Count(pitcher => pitcher.EvaluationScore >= required), row.NeedCloser ? 3 : 2);
    }

    static Position.Index JobOf(ITeamMember member) => Position.GetIndexByPitcherTurn(member.PitcherTurn);

    /// <summary>
    /// A row without a preferential skill gives false before its skill id is looked at.
    /// </summary>
    static bool HasPreferred(TeamSkillBonusRow row, IReadOnlyList<ITeamMember> members) =>
        row.HasPreferentialSkill && members.Any(member => member.HasSkill(row.preferentialSkillId));
}
