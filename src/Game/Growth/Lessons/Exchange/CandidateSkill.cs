namespace Quorvin.Scene.CharacterSkillAcquisition;

/// An available lesson, and the members who could take it.
public sealed record CandidateSkill(Model.Master.Skill Skill, int Priority, long EndAt, List<Character> Targets)
{
    /// Offers without an end have a date that is decades away.
    public DateTime? EndTime => TimeUtil.FromUnixTime(EndAt) is var end && end < TimeManager.Now.AddYears(1) ? end : null;

    public static HashSet<ulong> Starters => Player.Team.Data?.order?.GetStartingMembers().Select(cell => cell.id).ToHashSet() ?? [];

    public bool IsPossible => Targets.Count > 0 && Lesson.IsAffordable(Skill.id);

    /// Lessons that can be taken at once come first, above all those that help in the next match. The same goes for members who would use the skill there.
    public static List<CandidateSkill> All()
    {
        var starters = Starters;
        var targets = Player.Character.Characters.OrderByDescending(girl => starters.Contains(girl.id))
            .ThenByDescending(girl => girl.Evaluation.EvaluationScoreRaw)
            .SelectMany(girl => girl.GetLearnableSkills().Select(skill => (skill.id, Girl: girl, Lesson: new Lesson(girl, skill))))
            .OrderByDescending(offer => offer.Lesson.Learned.active).ToLookup(offer => offer.id, offer => offer.Girl);
        return [.. (Player.CharacterSkillAcquisitionList.Data?.skillExchanges ?? [])
            .Select(offer => Master.Skill.Get(offer.skillId) is { } skill
                ? new CandidateSkill(skill, offer.priority, offer.endAt, [.. targets[skill.id]]) : null)
            .OfType<CandidateSkill>().OrderByDescending(candidate => candidate.IsPossible)
            .ThenByDescending(candidate => candidate.Targets is [var best, ..] && starters.Contains(best.id)
                && new Lesson(best, candidate.Skill).Learned.active)
            .ThenByDescending(candidate => candidate.Priority).ThenByDescending(candidate => candidate.Skill.gradePoint)];
    }
}
