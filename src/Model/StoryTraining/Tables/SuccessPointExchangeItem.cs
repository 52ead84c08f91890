/*
 * Offers an item for the points of a run in one story: giftableType and giftableId together
 * identify the item, and GiftableTypeHelper uses both to find its title and the amount.
 */
using Quorvin.Success;

namespace Quorvin.Model.Master;

/// An item that can be bought with the points of a run.
[MasterTable("success_point_exchange_items")]
public class SuccessPointExchangeItem : MasterRecord
{
    public int storyId;
    public int giftableId;
    public string giftableType = "";
    public int count;
    public int exchangeableLimit; // per week
    /// <summary>
    /// Declared as power, technique, speed, while ToExchangeResource passes power, speed,
    /// technique; go by the names when a price is added or changed, not by the position.
    /// </summary>
    public int requirePointPower;
    public int requirePointTechnique;
    public int requirePointSpeed;
    public int requireBondsEvidencePower;
    public int requireBondsEvidenceTechnique;
    public int requireBondsEvidenceSpeed;

    /// The price of one piece.
    public ExchangeResource ToExchangeResource =>
        new(new(requirePointPower, requirePointSpeed, requirePointTechnique),
            new(requireBondsEvidencePower, requireBondsEvidenceSpeed, requireBondsEvidenceTechnique));

    /// <summary>
    /// The pattern fails for null as well as for an empty title, so both show as a dash.
    /// </summary>
    public string Title => GiftableTypeHelper.GetTitleOfMaster(giftableType, giftableId) is { Length: > 0 } title ? title : "-";
    public int CurrentAmount => GiftableTypeHelper.GetAmount(giftableType, giftableId);
}
