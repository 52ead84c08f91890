/*
 * Shows whether its column is the sorted one and passes taps to the action from Set. It doesn't
 * sort anything itself; the owner does that and reports the new state through Show.
 */
using Quorvin.Match.Records;

namespace Quorvin.GUI;

/// The header of a column. A tap sorts by it.
public sealed class SwitchSortOrder : Component
{
    [Layout] readonly ResultLogColumnType column;
    [Layout] readonly SceneObject chosen = null!, ascending = null!, descending = null!;

    public ResultLogColumnType Column => column;

    protected override void OnCreated()
    {
        if (column != ResultLogColumnType.Character) Get<Hint>()!.WordsKey = column.Words;
    }

    public void Set(Action sort) => Get<Button>()!.OnOneClick(sort);

    public void Show(ComparisonState state)
    {
        // Only this mark depends on the column; the arrows below follow the order in every header.
        chosen.Active = state.Column == column;
        (ascending.Active, descending.Active) = (state.Order == SortOrder.Ascending, state.Order == SortOrder.Descending);
    }
}
