using Quorvin.Scene.Gift;

namespace Quorvin.Scene;

/// The presents that the player has already received.
public sealed class GiftViewHistory : GiftView
{
    /// Always opens at its first page.
    protected override void OnEnabled() => Turn(0);

    protected override IEnumerable<Model.Gift> Gifts => Player.GiftReceived.Data?.gifts ?? [];
    protected override ApiTask Request => new GiftsReceivedTask();
    protected override long DateOf(Model.Gift gift) => GiftListSorter.ByReceivedAt(gift);
    protected override void Fill(GiftItem row, Model.Gift gift) => row.Set(gift, GiftItem.GiftItemType.HistoryItem);
}
