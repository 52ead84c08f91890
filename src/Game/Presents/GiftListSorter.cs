using System.Globalization;

namespace Quorvin.Scene.Gift;

/// Sorts presents by a date, and those of the same second by their ids.
public static class GiftListSorter
{
    public static List<Model.Gift> Sort(IEnumerable<Model.Gift> gifts, Func<Model.Gift, long> order, bool isDesc) => isDesc
        ? [.. gifts.OrderByDescending(order).ThenByDescending(gift => gift.id)]
        : [.. gifts.OrderBy(order).ThenBy(gift => gift.id)];

    public static long ByCreatedAt(Model.Gift gift) => Read(gift.createdAt);
    public static long ByReceivedAt(Model.Gift gift) => Read(gift.receivedAt);

    /// An unreadable date counts as the oldest.
    public static long Read(string time) => long.TryParse(time, CultureInfo.InvariantCulture, out long seconds) ? seconds : 0;
}
