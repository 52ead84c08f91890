/*
 * Shows one skill change as a before and after pair, hides the side that is null, and describes
 * the skill that comes after.
 */
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// A skill, and the one that takes its place.
public sealed class TrustSkillDifferenceItem : Component
{
    [Layout] readonly SkillTitle skillBefore = null!, skillAfter = null!;
    [Layout] readonly Text description = null!;

    public void Show(Skill? before, Skill? after)
    {
        (skillBefore.Object.Active, skillAfter.Object.Active) = (before != null, after != null);
        skillBefore.SetSkill(before);
        skillAfter.SetSkill(after);
        // A null after and a skill with an empty description both lead to the detached message.
        description.Value = string.IsNullOrEmpty(after?.description) ? Localize.I.Get("TrustSkillDetachedMessage") : after.description;
    }
}
