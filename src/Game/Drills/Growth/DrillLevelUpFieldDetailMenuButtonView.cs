namespace Quorvin.Scene.Drill;

/// What a field offers now and after its next level, and about one of these a little more.
public sealed class DrillLevelUpFieldDetailMenuButtonView : Component
{
    readonly Dictionary<SceneObject, List<DrillLevelUpFieldDetailMenuButton>> buttons = [];

    [Layout] readonly SceneObject now = null!, after = null!, additional = null!, detailMenuButtonPrefab = null!;
    [Layout] readonly ScrollView contents = null!;
    [Layout] readonly Text drillTitle = null!, bonusDescription = null!;
    [Layout] readonly SceneObject skill = null!;
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Text skillDescription = null!;

    public void Refresh(DrillField field)
    {
        SetMenuButtons(now, DrillMenuButtonResponse.DrillsOf(field.drillFieldId, field.level));
        SetMenuButtons(after, field.IsLevelupable() ? DrillMenuButtonResponse.DrillsOf(field.drillFieldId, field.NextLevel) : []);
        SetMenuButtons(additional, field.IsLevelupable() ? DrillMenuButtonResponse.AdditionalEffectsOf(field, field.NextLevel) : []);
        contents.NormalizedPosition = new(0, 1);
        Select(buttons[now][0]);
    }

    void SetMenuButtons(SceneObject group, List<DrillMenuButtonResponse> entries)
    {
        group.Active = entries.Count > 0;
        if (!buttons.TryGetValue(group, out var made)) buttons[group] = made = [];
        while (made.Count < entries.Count)
        {
            made.Add(detailMenuButtonPrefab.Copy<DrillLevelUpFieldDetailMenuButton>(group));
            made[^1].OnClick = Select;
        }
        made.Fill(entries, (button, entry) => button.Init(entry));
    }

    void Select(DrillLevelUpFieldDetailMenuButton chosen)
    {
        foreach (var button in buttons.Values.SelectMany(group => group)) button.Selected = button == chosen;
        var entry = chosen.MenuButtonResponse;
        (drillTitle.Value, bonusDescription.Value) = (entry.Title, entry.BonusDescription);
        skill.Active = entry.BonusOriginalSkill != null;
        skillTitle.SetSkill(entry.BonusOriginalSkill);
        skillDescription.Value = entry.BonusOriginalSkill?.description ?? "";
    }
}
