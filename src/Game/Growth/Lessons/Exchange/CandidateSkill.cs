namespace Quorvin.Scene.CharacterSkillAcquisition;

/// A lesson that is offered, and the members who could take it.
public sealed record CandidateSkill(Model.Master.Skill Skill, int Priority, long EndAt, List<Character> Targets)
{
    /// Offers without an end are meant for the next decades.
    public DateTime? EndTime => TimeUtil.FromUnixTime(EndAt) is var end && end < TimeManager.Now.AddYears(1) ? end : null;

    /// In the order in which they are offered.
    public static List<CandidateSkill> All()
    {
        var targets = Player.Character.Characters.OrderByDescending(girl => girl.Rarity).ThenBy(girl => girl.CharacterProfileId)
            .ThenBy(girl => girl.characterId).ThenBy(girl => girl.id)
            .SelectMany(girl => girl.GetLearnableSkills().Select(skill => (skill.id, girl))).ToLookup(pair => pair.id, pair => pair.girl);
        return [.. (Player.CharacterSkillAcquisitionList.Data?.skillExchanges ?? [])
            .Select(offer => Master.Skill.Get(offer.skillId) is { } skill
                ? new CandidateSkill(skill, offer.priority, offer.endAt, [.. targets[skill.id]]) : null)
            .OfType<CandidateSkill>().OrderByDescending(candidate => candidate.Priority).ThenByDescending(candidate => candidate.Skill.gradePoint)];
    }
}
