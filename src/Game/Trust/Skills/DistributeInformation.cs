using Quorvin.Model.Master;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// <param name="UpdatedSkillList">A skill for each used place; null when the player made no choice.</param>
/// <param name="NewSkill">One of the skills that had no points before.</param>
public sealed record DistributeInformation(List<TrustNodeSkill>? UpdatedSkillList, TrustNodeSkill? NewSkill)
{
    /// The format that the server expects: the id of a skill is repeated for each level.
    public IEnumerable<int> CategoryIds => (UpdatedSkillList ?? []).SelectMany(skill => Enumerable.Repeat(skill.trustNodeSkillCategoryId, skill.categoryLevel));
}
