using Quorvin.Match.Data;

namespace Quorvin.Match.Records;

public enum SortOrder { Ascending, Descending }

/// By what a list of records is sorted, and which way round.
public sealed class ComparisonState
{
    public ResultLogColumnType? Column { get; private set; }
    public SortOrder Order { get; private set; } = SortOrder.Descending;

    /// The same column again turns the list round.
    public void Choose(ResultLogColumnType column)
    {
        if (Column == column) Order = Order == SortOrder.Descending ? SortOrder.Ascending : SortOrder.Descending;
        Column = column;
    }

    /// Equal ones stay as they were; what is no number comes last. The players begin with the first of the club.
    public List<RecordCalculator.Record> Sort(IEnumerable<RecordCalculator.Record> records)
    {
        if (Column is not { } column) return [.. records];
        bool rising = (Order == SortOrder.Ascending) != (column == ResultLogColumnType.Character);
        return [.. records.OrderBy(record => double.IsFinite(record.GetValue(column)) ? 0 : 1)
            .ThenBy(record => rising ? record.GetValue(column) : -record.GetValue(column))];
    }
}
