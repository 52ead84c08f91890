/*
 * Shows the name and the captain skills of one member, or a hint on how to get them if she has
 * none. Show rebuilds the rows on each call and accepts null, which gives an empty name and no
 * rows. WordsWithoutSkills is static and finds the hint from the trust nodes and the girl's
 * progress alone.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// The skills that a member would bring as captain.
public sealed class CaptainSkillView : Component
{
    [Layout] readonly Text nameText = null!;
    [Layout] readonly SceneObject skillDetailItemPrefab = null!, skillDetailItemParent = null!, emptySkillObject = null!;
    [Layout] readonly Text howToLearn = null!;

    /// Leads to the trust board, on which she learns them.
    [Layout] readonly Door trustDoor = null!;

    public void Show(Character? member)
    {
        nameText.Value = member?.ProfileMaster?.FullName ?? "";
        // Skills without master data are dropped here, so the count below covers only what gets a
        // row.
        List<Model.Master.Skill> skills = [.. (member?.GetPlayerCharacterProfile()?.CaptainSkills ?? []).Select(skill => skill.SkillMaster)
            .OfType<Model.Master.Skill>()];
        skillDetailItemParent.DestroyChildren();
        foreach (var skill in skills)
        {
            var row = skillDetailItemPrefab.Copy(skillDetailItemParent);
            row.Find<SkillPlate>("plate").Skill = skill;
            row.Find<Text>("effect").Value = skill.description;
        }
        emptySkillObject.Active = skills.Count == 0;
        if (skills.Count == 0) howToLearn.Value = WordsWithoutSkills(member);
        trustDoor.Place = $"trust/{member?.CharacterProfileId}";
    }

    public static string WordsWithoutSkills(Character? captain)
    {
        int girl = captain?.CharacterProfileId ?? 0;
        // Without a captain skill node for her there is nothing to promise, so the text is empty.
        if (Master.TrustNode.FirstOf(girl, Model.Master.SkillNodeType.CaptainSkill) is not { } first) return "";
        // Counts the growth steps from her present step to what the first node requires. With 3
        // steps left the text names the 3; with 0 she gets the other text.
        int steps = Master.TrustGrowthCurve.GetBetween(girl, Player.CharacterProfiles.GetOrCreateByProfileId(girl).Step,
            (first.requireTrustRank, first.requireTrustLevel)).Count();
        return steps > 0 ? Localize.I.Format("CaptainSkillsLater", steps) : Localize.I.Get("CaptainSkillsNow");
    }
}
