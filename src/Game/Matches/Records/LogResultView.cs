using Quorvin.Match.Data;

namespace Quorvin.Match.Records;

/// The sums of the player's cards, sorted by the chosen column, which is remembered.
public abstract class LogResultView : Component
{
    const int DefaultSortIndex = 1;

    List<RecordCalculator.Record> records = [];
    ComparisonState comparisonState = new();

    [Layout] readonly ScrollListPool list = null!;
    [Layout] readonly SwitchSortOrder[] switches = [];
    [Layout] readonly SceneObject emptyMessage = null!;

    /// The key under which the column is stored, for screens that share a view.
    [Layout] public string OverWriteColumnKey { get; set; } = "";

    public RecordFilterState RecordFilterState { get; set; } = new();
    public int ItemCount => records.Count;

    /// The text for an empty list.
    public string EmptyWords { set => emptyMessage.InChildren<Text>(inactive: true)!.Value = value; }

    protected abstract string DefaultColumnKey { get; }

    string SelectColumn => OverWriteColumnKey != "" ? OverWriteColumnKey : DefaultColumnKey;

    protected override void OnCreated()
    {
        foreach (var head in switches)
            head.Set(() =>
            {
                Choose(head);
                SortList();
            });
        list.OnShow += (index, row) =>
        {
            var shown = row.Get<IndividualRecordComponent>()!;
            shown.SetLogRecode(records[index], records[index].TeamCharacter?.Position ?? Position.Index.None);
            if (comparisonState.Column is { } column) shown.SetSelectedColor(column);
        };
    }

    /// Call this before the view is shown. Sorts by the column of the last time, highest value first.
    public void Init()
    {
        comparisonState = new();
        int saved = Preferences.GetInt(SelectColumn, DefaultSortIndex);
        Choose(switches.ElementAtOrDefault(saved) ?? switches[0]);
    }

    /// Call this when the filter or its data has changed.
    public void ResetList()
    {
        records = [.. Player.Character.Characters.Where(card => card.CharacterMaster?.IsMaterial() == false && CheckCharacter(card))
            .Select(RecordFilterState.GetRecord).OfType<RecordCalculator.Record>()];
        SortList();
        emptyMessage.Active = records.Count == 0;
    }

    protected virtual bool CheckCharacter(Character character) => true;

    void Choose(SwitchSortOrder head)
    {
        comparisonState.Choose(head.Column);
        Preferences.SetInt(SelectColumn, Array.IndexOf(switches, head));
        Preferences.Save();
        foreach (var other in switches) other.Show(comparisonState);
    }

    void SortList()
    {
        records = comparisonState.Sort(records);
        list.SetItemCount(records.Count);
    }
}
