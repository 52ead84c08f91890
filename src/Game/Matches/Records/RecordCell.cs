using Quorvin.Match.Data;
using Quorvin.Match.Records;

namespace Quorvin.GUI;

/// One figure of a record.
public sealed class RecordCell : Component
{
    [Layout] readonly ResultLogColumnType column;
    [Layout] readonly Text words = null!;
    [Layout] readonly SceneObject chosen = null!;

    protected override void OnCreated() => Get<Hint>()!.WordsKey = column.Words;

    public void Show(RecordCalculator.Record record) => words.Value = record.GetText(column);

    /// The list is sorted by it.
    public void Mark(ResultLogColumnType sorted) => chosen.Active = sorted == column;
}
