/*
 * Shows one present as a row, either waiting with a button and an expiry, or received with its
 * date. Set switches the parts by type, so a row can be reused for either list. The static methods
 * build names for gifts and need no row.
 */
using Quorvin.Scene.Gift;

namespace Quorvin.Scene;

/// A present in one of the lists.
public sealed class GiftItem : Component
{
    public enum GiftItemType { HistoryItem, UnreceivedItem }

    static readonly TimeSpan Soon = TimeSpan.FromDays(30);

    Model.Gift gift = null!;

    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text title = null!, description = null!, receivedAt = null!;
    [Layout] readonly GiftItemCountdownTimer expiredAtTimer = null!;
    [Layout] readonly SceneObject expiry = null!;
    [Layout] readonly Button receiveButton = null!;

    public Action<Model.Gift>? ReceiveButtonDelegate { get; set; }

    protected override void OnCreated()
    {
        icon.RegisterItemDetailPopup();
        // Reads the gift at the tap, so a reused row passes on its current present.
        receiveButton.OnOneClick(() => ReceiveButtonDelegate?.Invoke(gift));
    }

    public void Set(Model.Gift gift, GiftItemType type)
    {
        this.gift = gift;
        bool waits = type == GiftItemType.UnreceivedItem;
        icon.SetGiftItem(gift.giftableType, gift.giftableId, 0);
        title.Value = NameWithAmount(gift.giftableType, gift.giftableId, gift.quantity);
        description.Value = gift.description;
        // An expiry date that is more than a month away is hidden.
        (expiry.Active, receiveButton.Object.Active, receivedAt.Object.Active) = (waits && gift.MaxLimitDate - TimeManager.Now < Soon, waits, !waits);
        // The timer is set even while the expiry is hidden. With 29 days left it shows, with
        // exactly 30 it doesn't; a date already past gives a negative span and shows too. A
        // received date that can't be read counts as 0 and leaves the text empty.
        if (waits) expiredAtTimer.SetExpiredTime(gift.MaxLimitDate);
        else receivedAt.Value = GiftListSorter.ByReceivedAt(gift) is > 0 and var time
            ? $"{Localize.I.Get("GiftReceivedTime")} {TimeUtil.FromUnixTime(time):yyyy/MM/dd}" : "";
    }

    public static string NameWithAmount(string giftableType, int giftableId, long amount) =>
        Localize.I.Format("GiftItemTitle", GetGiftName(giftableType, giftableId), GiftableTypeHelper.AmountOf(giftableType, amount));

    /// Works for all types. Girls have only their names here, unlike in <see cref="GiftableTypeHelper.GetTitleOfMaster"/>.
    public static string GetGiftName(string giftableType, int giftableId)
    {
        // Cards, epithets and trust points are named here because they need their own wording.
        // Material cards use asKnownAs, since they stand for no girl.
        switch (GiftableTypeHelper.GetMaster(giftableType, giftableId))
        {
            case Model.Master.Character card: return (card.IsMaterial() ? card.asKnownAs : card.GetCharacterProfile()?.FullName) ?? "";
            case Model.Master.Epithet title: return Localize.I.Format("EpithetGiftTitlePrefix", title.title);
            case Model.Master.TrustPoint trust: return trust.title;
        }
        // Other types try the master title, then the reward's detail title. If both are empty, the
        // gift is logged and the name stays empty.
        string name = GiftableTypeHelper.GetTitleOfMaster(giftableType, giftableId);
        if (name == "") name = RewardWithDetailView.GetTitleAndDescription(new(giftableType, giftableId, 1)).Title;
        if (name == "") Log.ErrorOnce($"Nobody knows the gift {giftableType} {giftableId}");
        return name;
    }
}
