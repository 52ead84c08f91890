/*
 * Shows a condition as an icon and a text, or hides the whole object for Condition.None.
 */
using Quorvin.Model.Enum;

namespace Quorvin.Success;

/// The form in which the captain goes into the match.
public sealed class SuccessMatchConditionDisplay : Component
{
    [Layout] readonly ConditionMark conditionIcon = null!;
    [Layout] readonly Text conditionText = null!;

    public void SetCondition(Condition condition)
    {
        Object.Active = condition != Condition.None;
        if (condition == Condition.None) return;
        conditionIcon.Condition = condition;
        // The key contains the name of the enum value, so renaming a value also requires renaming
        // its text.
        conditionText.Value = Localize.I.Get($"Condition{condition}");
    }
}
