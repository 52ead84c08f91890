/*
 * Shows a talent beside the one it turns into in the hall of fame, and the level she holds against
 * the level listed. The button leads to the skill tab while she can still raise it.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// A talent before and after entering the hall of fame.
public sealed class HallOfFameInbornSkillSwitcher : Component
{
    [Layout] readonly SkillTitle beforeSkill = null!, afterSkill = null!;
    [Layout] readonly Button missing = null!;
    [Layout] readonly Text level = null!;

    protected override void OnCreated() =>
        missing.OnOneClick(() => CharacterTrainingScene.CurrentInstance?.ChangeViewModeTab(CharacterTrainingScene.ViewModeTab.Skill));

    public void SetSkill(CharacterHallOfFameInbornSkill row, Model.Character girl)
    {
        beforeSkill.SetSkill(new Model.Skill { skillId = row.beforeSkillId, isInborn = true });
        afterSkill.SetSkill(new Model.Skill { skillId = row.afterSkillId, isInborn = true });
        var highest = Master.Skill.Get(row.beforeSkillId);
        // Compared by skill tree and not by id, so a lower level of the same talent is found:
        // level 2 of 5 gives "2/5".
        var held = girl.InbornSkills.Find(skill => skill.SkillMaster?.skillTreeId == highest?.skillTreeId)?.SkillMaster;
        missing.Object.Active = !girl.isHallOfFame && held?.level < highest?.level;
        level.Value = $"{held?.level}/{highest?.level}";
    }
}
