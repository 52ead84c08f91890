/*
 * Previews what a girl brings to a link, with one of three areas visible according to the kind of
 * link. The dialog that changes the linked girl uses it twice, for the current girl and for the
 * candidate.
 */
using Type = Quorvin.Model.Master.MemorialLink.Type;

namespace Quorvin.Dialog;

/// The effect of a link with a certain girl.
public sealed class LinkCharacterPreview : Component
{
    [Layout] readonly Text nameText = null!;
    [Layout] readonly SceneObject nobody = null!, skills = null!, skillOrigin = null!;
    [Layout] readonly StatusLinkDisplay statuses = null!;
    [Layout] readonly SuitabilityLinkDisplay positions = null!;

    /// <param name="chosen">The skills that she already lends; null when the player still has to choose.</param>
    public void Show(MemorialLink? link, int[]? chosen)
    {
        var girl = link?.LinkCharacter;
        nameText.Value = girl?.ProfileMaster?.FullName ?? "";
        nobody.Active = girl == null;
        statuses.Object.Active = girl != null && link!.LinkType == Type.Status;
        positions.Object.Active = girl != null && link!.LinkType == Type.Suitability;
        skills.Active = girl != null && link!.LinkType == Type.Skill;
        // Cleared before the early return, so that no skills of an earlier girl stay behind.
        skills.DestroyChildren();
        if (girl == null) return;
        if (statuses.Object.Active) statuses.Show(link);
        if (positions.Object.Active) positions.Show(link);
        if (!skills.Active) return;
        foreach (var skill in girl.AvailableSkills)
        {
            var plate = skillOrigin.Copy<SkillTitle>(skills);
            plate.SetSkill(skill);
            // Comparing with false keeps null apart: without a choice no skill is masked, while a
            // choice of 3 and 7 masks a skill 5.
            plate.SetMask(chosen?.Contains(skill.skillId) == false);
        }
    }
}
