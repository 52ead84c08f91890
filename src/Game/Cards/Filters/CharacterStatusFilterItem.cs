/*
 * Shows one condition and keeps it in Condition. It decides nothing itself: the three buttons pass
 * this line to the handlers, and CharacterStatusFilter answers by removing the line or calling Set
 * with another condition.
 */
namespace Quorvin.Dialog.CharacterSort;

/// A line of the status filter: a kind of value and its minimum.
public sealed class CharacterStatusFilterItem : Component
{
    [Layout] readonly Button closeButton = null!, conditionTypeButton = null!, conditionValueButton = null!;
    [Layout] readonly Text typeText = null!, valueText = null!;

    public CharacterStatusFilterCondition Condition { get; private set; } = new();

    public Action<CharacterStatusFilterItem>? OnClose { get; set; }
    public Action<CharacterStatusFilterItem>? OnSelectType { get; set; }
    public Action<CharacterStatusFilterItem>? OnSelectValue { get; set; }

    protected override void OnCreated()
    {
        // The handler is read at the press, not here, so it can be assigned after the line is
        // created.
        closeButton.OnOneClick(() => OnClose?.Invoke(this));
        conditionTypeButton.OnOneClick(() => OnSelectType?.Invoke(this));
        conditionValueButton.OnOneClick(() => OnSelectValue?.Invoke(this));
    }

    public void Set(CharacterStatusFilterCondition condition)
    {
        Condition = condition;
        (typeText.Value, valueText.Value) = (condition.ColumnName, condition.GetValueText());
    }
}
