using Quorvin.Match.Data;

namespace Quorvin.Match.Records;

public enum SortOrder { Ascending, Descending }

/// The column by which a list of records is sorted, and the direction.
public sealed class ComparisonState
{
    public ResultLogColumnType? Column { get; private set; }
    public SortOrder Order { get; private set; } = SortOrder.Descending;

    /// Choosing the same column again reverses the order.
    public void Choose(ResultLogColumnType column)
    {
        if (Column == column) Order = Order == SortOrder.Descending ? SortOrder.Ascending : SortOrder.Descending;
        Column = column;
    }

    /// Equal records keep their order, and NaN comes last. The initial order is that of the club's list.
    public List<RecordCalculator.Record> Sort(IEnumerable<RecordCalculator.Record> records)
    {
        if (Column is not { } column) return [.. records];
        bool rising = (Order == SortOrder.Ascending) != (column == ResultLogColumnType.Character);
        return [.. records.OrderBy(record => double.IsFinite(record.GetValue(column)) ? 0 : 1)
            .ThenBy(record => rising ? record.GetValue(column) : -record.GetValue(column))];
    }
}
