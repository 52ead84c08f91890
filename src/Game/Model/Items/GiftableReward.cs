/*
 * Names a reward by type text, id and amount, the text being in the form that
 * GiftableTypeHelper.Parse splits.
 */
namespace Quorvin.Model;

public partial class GiftableReward
{
    public string giftableType = "";
    public int giftableId;
    public int amount;

    public GiftableReward() { }

    public GiftableReward(string giftableType, int giftableId, int amount) =>
        (this.giftableType, this.giftableId, this.amount) = (giftableType, giftableId, amount);

    /// <summary>
    /// The gift's quantity becomes the amount.
    /// </summary>
    public GiftableReward(GiftResponse gift) : this(gift.giftableType, gift.giftableId, gift.quantity) { }
}
