namespace Quorvin.Scene;

/// Begins a match, and says what it costs.
public sealed class MatchVsButton : Component
{
    const int RankingTicket = 1;

    [Layout] readonly Button targetButton = null!;
    [Layout] readonly Text consumptionResource = null!, consumptionResourceItemAmount = null!;
    [Layout] readonly SceneObject consumptionResourceActBase = null!, consumptionResourceItemBase = null!;
    [Layout] readonly GiftableObjectIcon consumptionResourceItemGiftableObjectIcon = null!;

    /// What a guide points at.
    public SceneObject Button => targetButton.Object;

    public void OnOneClick(Action start) => targetButton.OnOneClick(start);

    public void SetConsumptionResource(int orivelleStairsGameStageRequireResourceId, int resourceAmount)
    {
        var price = Master.OrivelleStairsGameStageRequireResource.Get(orivelleStairsGameStageRequireResourceId);
        bool item = price?.IsAct() == false;
        (consumptionResourceActBase.Active, consumptionResourceItemBase.Active) = (!item && resourceAmount > 0, item);
        consumptionResource.Value = $"{resourceAmount}";
        if (!item) return;
        consumptionResourceItemGiftableObjectIcon.SetGiftItem(price!.resourceType, price.resourceId, 0);
        consumptionResourceItemAmount.Value = Localize.I.Format("MultiplyFormat", resourceAmount);
    }

    public void SetConsumptionResourceRanking()
    {
        (consumptionResourceActBase.Active, consumptionResourceItemBase.Active) = (false, true);
        consumptionResourceItemGiftableObjectIcon.SetGiftItem("Item::RankingTicket", RankingTicket, 0);
        consumptionResourceItemAmount.Value = Localize.I.Get("MatchConfirmationVsButtonConsumeRankingR");
    }
}
