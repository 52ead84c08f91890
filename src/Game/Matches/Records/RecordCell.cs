using Quorvin.Match.Data;
using Quorvin.Match.Records;

namespace Quorvin.GUI;

/// One value of a record.
public sealed class RecordCell : Component
{
    [Layout] readonly ResultLogColumnType column;
    [Layout] readonly Text words = null!;
    [Layout] readonly SceneObject chosen = null!;

    protected override void OnCreated() => Get<Hint>()!.WordsKey = column.Words;

    public void Show(RecordCalculator.Record record) => words.Value = record.GetText(column);

    /// Marks the column by which the list is sorted.
    public void Mark(ResultLogColumnType sorted) => chosen.Active = sorted == column;
}
