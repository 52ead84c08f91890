using Quorvin.Model.Master;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// <param name="UpdatedSkillList">A skill for each place in use; null when nothing was decided.</param>
/// <param name="NewSkill">One of them that had no points before.</param>
public sealed record DistributeInformation(List<TrustNodeSkill>? UpdatedSkillList, TrustNodeSkill? NewSkill)
{
    /// As the server wants it: each ladder once for every step.
    public IEnumerable<int> CategoryIds => (UpdatedSkillList ?? []).SelectMany(skill => Enumerable.Repeat(skill.trustNodeSkillCategoryId, skill.categoryLevel));
}
