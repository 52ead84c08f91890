using Quorvin.Model.Master;
using DrillField = Quorvin.Model.DrillField;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Scene.Drill;

/// One of a field's benefits, as the player reads it.
/// <param name="RaffleDescription">How often it occurs; empty when it always does.</param>
/// <param name="BonusOriginalSkill">The skill that only this drill teaches.</param>
public sealed record DrillMenuButtonResponse(string Title, string RaffleDescription, string BonusDescription, Skill? BonusOriginalSkill = null)
{
    /// The drills of a field at one level, with their chances.
    public static List<DrillMenuButtonResponse> DrillsOf(int drillFieldId, int level)
    {
        var drills = Manager.Master.Drill.FindAllDrills(drillFieldId, level);
        float weight = drills.Sum(drill => drill.weight);
        return drills.ConvertAll(drill => new DrillMenuButtonResponse(drill.title,
            Localize.I.Format("DrillLevelUpFieldDetailRaffleFormat", drill.weight / weight * 100), drill.DescriptionText,
            drill.DrillEffects.FirstOrDefault(effect => effect.Type == DrillEffectType.OriginalSkill) is { } taught
                ? Manager.Master.Skill.Get(taught.value1) : null));
    }

    /// Other benefits of a level: some add a place for a visitor, if there are any.
    public static List<DrillMenuButtonResponse> AdditionalEffectsOf(DrillField field, int level) =>
        Player.Character.Characters.Exists(girl => girl.ProfileMaster?.constancy == false)
            && new DrillField { level = level }.JointDrillSlotNum() > field.JointDrillSlotNum()
            ? [new(Localize.I.Get("DrillJointPlaceTitle"), "", Localize.I.Get("DrillJointPlaceText"))] : [];
}
