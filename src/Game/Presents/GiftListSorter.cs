using System.Globalization;

namespace Quorvin.Scene.Gift;

/// Puts presents in order by a date, and those of one second by their ids.
public static class GiftListSorter
{
    public static List<Model.Gift> Sort(IEnumerable<Model.Gift> gifts, Func<Model.Gift, long> order, bool isDesc) => isDesc
        ? [.. gifts.OrderByDescending(order).ThenByDescending(gift => gift.id)]
        : [.. gifts.OrderBy(order).ThenBy(gift => gift.id)];

    public static long ByCreatedAt(Model.Gift gift) => Read(gift.createdAt);
    public static long ByReceivedAt(Model.Gift gift) => Read(gift.receivedAt);

    /// What can't be read is the oldest.
    public static long Read(string time) => long.TryParse(time, CultureInfo.InvariantCulture, out long seconds) ? seconds : 0;
}
