/*
 * Holds the status lines of the card filter and hands out their conditions. Set has to run first:
 * it loads the catalog, from which the add button and both selections draw their choices. Each
 * line reports presses back to this class, which opens the shared ItemSelectField and puts the
 * chosen catalog entry into that line. The add button is shown or hidden again after lines are
 * added or removed.
 */
using Quorvin.Model.TeamSkill;

namespace Quorvin.Dialog.CharacterSort;

/// The conditions that a card must meet. Each kind can be used only once.
public sealed class CharacterStatusFilter : Component
{
    public const int MaxItemCount = 20;

    readonly List<CharacterStatusFilterItem> items = [];
    List<CharacterStatusFilterCondition> catalog = [];

    [Layout] readonly Button addButton = null!;
    [Layout] readonly SceneObject contentRoot = null!, itemOrigin = null!;
    [Layout] readonly ItemSelectField itemSelectField = null!;

    public List<CharacterStatusFilterCondition> Conditions => [.. items.Select(item => item.Condition)];

    protected override void OnCreated() => addButton.OnOneClick(() =>
    {
        // The button is hidden when no kind is left, so there is a first one here.
        Add(OfferedKinds(null)[0]);
        ShowAddButton();
        contentRoot.InParents<ScrollView>()?.BringIntoSight(addButton.Rect);
    });

    public void Set(IEnumerable<CharacterStatusFilterCondition> conditions)
    {
        // The order matters beyond display: OfferedKinds keeps the first entry per key, and that
        // entry is the value a new line starts with.
        catalog = [.. TeamSkillExtensions.GetFilterSelectableConditions().Where(AsksForSomething).OrderBy(Place)
            .ThenBy(condition => condition.ConditionSubId)];
        foreach (var item in items) item.Object.Destroy();
        items.Clear();
        foreach (var condition in conditions.Take(MaxItemCount)) Add(condition);
        ShowAddButton();
    }

    /// <summary>
    /// Leaves out an evaluation score of 0, which as a minimum asks nothing of a card.
    /// </summary>
    static bool AsksForSomething(CharacterStatusFilterCondition condition) =>
        condition is not { ConditionType: FilterConditionType.EvaluationScore, ConditionValue: 0 };

    static int Place(CharacterStatusFilterCondition condition) => condition.ConditionType switch
    {
        FilterConditionType.Status => 0,
        FilterConditionType.EvaluationScore or FilterConditionType.AttributeType => 1,
        _ => 2,
    };

    void Add(CharacterStatusFilterCondition condition)
    {
        var item = itemOrigin.Copy<CharacterStatusFilterItem>(contentRoot);
        item.Object.SiblingIndex = items.Count;
        item.Set(condition);
        (item.OnClose, item.OnSelectType, item.OnSelectValue) = (Remove, SelectType, SelectValue);
        items.Add(item);
    }

    void Remove(CharacterStatusFilterItem item)
    {
        items.Remove(item);
        item.Object.Destroy();
        ShowAddButton();
    }

    void ShowAddButton() => addButton.Object.Active = items.Count < MaxItemCount && OfferedKinds(null).Count > 0;

    void SelectType(CharacterStatusFilterItem item)
    {
        var kinds = OfferedKinds(item);
        itemSelectField.SelectItemProcess(
            Localize.I.Get("StatusFilterSelectType"), kinds.Select(kind => kind.ColumnName), kinds.FindIndex(kind => kind.Key == item.Condition.Key),
            index =>
            {
                // Choosing the same kind again keeps the line's value; setting kinds[index] would
                // put back the first value of that kind.
                if (kinds[index].Key != item.Condition.Key) item.Set(kinds[index]);
            });
    }

    void SelectValue(CharacterStatusFilterItem item)
    {
        var values = catalog.FindAll(condition => condition.Key == item.Condition.Key);
        itemSelectField.SelectItemProcess(
            item.Condition.ColumnName, values.Select(value => value.GetValueText()),
            values.FindIndex(value => value.ConditionValue == item.Condition.ConditionValue),
            index => item.Set(values[index]));
    }

    // The kinds that no other line uses.
    List<CharacterStatusFilterCondition> OfferedKinds(CharacterStatusFilterItem? asking)
    {
        // The asking line's own kind stays on offer, so its current choice can be found and
        // marked. With null, the kinds of all lines count as taken.
        var taken = items.Where(item => item != asking).Select(item => item.Condition.Key).ToHashSet();
        return [.. catalog.DistinctBy(condition => condition.Key).Where(condition => !taken.Contains(condition.Key))];
    }
}
