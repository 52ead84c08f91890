/*
 * Fills one row of the completion reward list from its data.
 */
using Quorvin.Scene.OrivelleAdventure.Logic;

namespace Quorvin.Dialog;

public sealed class AdventureEndingCompleteRewardItemView : Component
{
    [Layout] readonly GiftableObjectIcon itemIcon = null!;
    [Layout] readonly Text titleText = null!, expireText = null!;
    [Layout] readonly SceneObject receivedObject = null!, maskObject = null!;

    /// <summary>
    /// The two overlays exclude each other: a received reward shows only receivedObject, an
    /// unavailable one not yet received only maskObject, and an available one not yet received
    /// neither.
    /// </summary>
    public void Set(AdventureEndingCompleteRewardData data)
    {
        itemIcon.SetGiftItem(data.reward);
        titleText.Value = GiftableTypeHelper.TitleWithAmount(data.reward.giftableType, data.reward.giftableId, data.reward.amount);
        expireText.Object.Active = data.hasExpiration;
        expireText.Value = data.expireAt.ToString(Localize.I.Get("OrivelleAdventureEndingCompleteRewardExpireAt"),
            System.Globalization.CultureInfo.InvariantCulture);
        (receivedObject.Active, maskObject.Active) = (data.isReceived, !data.isAvailable && !data.isReceived);
    }
}
