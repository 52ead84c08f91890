namespace Quorvin.Scene.OrderFormation.UI;

/// The skills that somebody would bring as the captain.
public sealed class CaptainSkillView : Component
{
    [Layout] readonly Text nameText = null!;
    [Layout] readonly SceneObject skillDetailItemPrefab = null!, skillDetailItemParent = null!, emptySkillObject = null!;
    [Layout] readonly Text howToLearn = null!;

    /// To the board on which she learns them.
    [Layout] readonly Door trustDoor = null!;

    public void Show(Character? member)
    {
        nameText.Value = member?.ProfileMaster?.FullName ?? "";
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
        if (skills.Count == 0) howToLearn.Value = WordsWithoutSkills(member, "CaptainSkillsLater");
        trustDoor.Place = $"trust/{member?.CharacterProfileId}";
    }

    /// <param name="later">For whoever can't learn any yet.</param>
    public static string WordsWithoutSkills(Character? captain, string later) =>
        captain?.GetPlayerCharacterProfile()?.CanLearnAs(Model.Master.SkillNodeType.CaptainSkill) == true ? Localize.I.Get("CaptainSkillsNow")
        : Master.TrustNode.FirstOf(captain?.CharacterProfileId ?? 0, Model.Master.SkillNodeType.CaptainSkill) is { } first
            ? Localize.I.Format(later, first.requireTrustRank, first.requireTrustLevel) : "";
}
