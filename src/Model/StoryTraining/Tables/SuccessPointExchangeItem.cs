using Quorvin.Success;

namespace Quorvin.Model.Master;

/// Something that the points of a run can be exchanged for, beside skills.
[MasterTable("success_point_exchange_items")]
public class SuccessPointExchangeItem : MasterRecord
{
    public int storyId;
    public int giftableId;
    public string giftableType = "";
    public int count;
    public int exchangeableLimit; // a week
    public int requirePointPower;
    public int requirePointTechnique;
    public int requirePointSpeed;
    public int requireBondsEvidencePower;
    public int requireBondsEvidenceTechnique;
    public int requireBondsEvidenceSpeed;

    /// The price of one.
    public ExchangeResource ToExchangeResource =>
        new(new(requirePointPower, requirePointSpeed, requirePointTechnique),
            new(requireBondsEvidencePower, requireBondsEvidenceSpeed, requireBondsEvidenceTechnique));

    public string Title => GiftableTypeHelper.GetTitleOfMaster(giftableType, giftableId) is { Length: > 0 } title ? title : "-";
    public int CurrentAmount => GiftableTypeHelper.GetAmount(giftableType, giftableId);
}
