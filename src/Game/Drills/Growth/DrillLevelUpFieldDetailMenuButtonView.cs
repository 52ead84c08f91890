/*
 * Lists a field's benefits in three groups: today's drills, those after the next level, and
 * additional effects. Refresh collects the entries, SetMenuButtons puts them on lines that are
 * kept per group and reused, and Select moves the arrow and shows the explanation. News belongs to
 * the latest Refresh, so a caller who needs it must read it before refreshing again.
 */
namespace Quorvin.Scene.Drill;

/// A field's benefits now and after its next level, with an explanation of the selected one.
public sealed class DrillLevelUpFieldDetailMenuButtonView : Component
{
    readonly Dictionary<SceneObject, List<DrillLevelUpFieldDetailMenuButton>> buttons = [];

    [Layout] readonly SceneObject now = null!, after = null!, additional = null!, detailMenuButtonPrefab = null!;
    [Layout] readonly ScrollView contents = null!;
    [Layout] readonly Text drillTitle = null!, bonusDescription = null!;
    [Layout] readonly SceneObject skill = null!;
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Text skillDescription = null!;

    /// The benefits that the next level adds.
    public List<string> News { get; private set; } = [];

    /// New benefits come first and explain themselves, because they are what the player pays for.
    public void Refresh(DrillField field)
    {
        var today = DrillMenuButtonResponse.DrillsOf(field.drillFieldId, field.level);
        // At the highest level this and the next list stay empty, which hides their groups and
        // leaves the selection to today's drills.
        List<DrillMenuButtonResponse> next = field.IsLevelupable() ? DrillMenuButtonResponse.DrillsOf(field.drillFieldId, field.NextLevel) : [];
        List<DrillMenuButtonResponse> more = field.IsLevelupable() ? DrillMenuButtonResponse.AdditionalEffectsOf(field, field.NextLevel) : [];
        SetMenuButtons(additional, more, _ => true);
        // True sorts before false, and equal entries keep their order: A, B, C with only C new
        // becomes C, A, B.
        SetMenuButtons(after, [.. next.OrderByDescending(IsNew)], IsNew);
        SetMenuButtons(now, today, _ => false);
        News = [.. next.Where(IsNew).Concat(more).Select(entry => entry.Title)];
        contents.NormalizedPosition = new(0, 1);
        // Needs the lines made above. The last choice relies on the field having at least one
        // drill today.
        Select(buttons[next.Exists(IsNew) ? after : more.Count > 0 ? additional : now][0]);

        // Compared by title alone, so a known drill with a different chance or bonus isn't new.
        bool IsNew(DrillMenuButtonResponse drill) => !today.Exists(known => known.Title == drill.Title);
    }

    void SetMenuButtons(SceneObject group, List<DrillMenuButtonResponse> entries, Predicate<DrillMenuButtonResponse> isNew)
    {
        group.Active = entries.Count > 0;
        if (!buttons.TryGetValue(group, out var made)) buttons[group] = made = [];
        // Copies only what is missing: with 3 lines made and 5 entries, two are added.
        while (made.Count < entries.Count)
        {
            made.Add(detailMenuButtonPrefab.Copy<DrillLevelUpFieldDetailMenuButton>(group));
            made[^1].OnClick = Select;
        }
        made.Fill(entries, (button, entry) => button.Init(entry, isNew(entry)));
    }

    void Select(DrillLevelUpFieldDetailMenuButton chosen)
    {
        // Goes through all groups, because they share one explanation.
        foreach (var button in buttons.Values.SelectMany(group => group)) button.Selected = button == chosen;
        var entry = chosen.MenuButtonResponse;
        (drillTitle.Value, bonusDescription.Value) = (entry.Title, entry.BonusDescription);
        skill.Active = entry.BonusOriginalSkill != null;
        skillTitle.SetSkill(entry.BonusOriginalSkill);
        skillDescription.Value = entry.BonusOriginalSkill?.description ?? "";
    }
}
