using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The ways into a match, and what they cost.
public sealed class StageStartButton : Component
{
    [Layout] readonly Button playButton = null!, simplifiedAutoButton = null!;
    [Layout] readonly SceneObject requiredAct = null!, requiredItem = null!, enough = null!, shortage = null!;
    [Layout] readonly Text requiredAmount = null!;
    [Layout] readonly GiftableObjectIcon itemIcon = null!;

    bool canSimplify;

    /// Gets whether only the result is wanted.
    public Action<bool>? OnStartButtonClicked { get; set; }

    protected override void OnCreated()
    {
        playButton.OnOneClick(() => OnStartButtonClicked?.Invoke(false));
        simplifiedAutoButton.OnOneClick(() => OnStartButtonClicked?.Invoke(true));
    }

    /// Who can't pay may press it all the same, and is told how to get what is missing.
    public void Set(Stage stage)
    {
        var price = Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId) ?? new();
        (requiredAct.Active, requiredItem.Active) = (price.IsAct(), !price.IsAct());
        if (requiredItem.Active) itemIcon.SetGiftItem(price.resourceType, price.resourceId, 0);
        requiredAmount.Value = requiredItem.Active ? Localize.I.Format("MultiplyFormat", stage.resourceAmount) : $"{-stage.resourceAmount}";
        enough.Active = price.IsEnoughAmount(stage.resourceAmount);
        shortage.Active = !enough.Active;
        simplifiedAutoButton.Interactable = canSimplify = stage.MasterModel?.canPerformSimplePresentation == true;
    }

    public void SetButtonInteractable(bool enable) => (playButton.Interactable, simplifiedAutoButton.Interactable) = (enable, enable && canSimplify);
}
