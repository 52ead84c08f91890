using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The ways into a match, and what they cost.
public sealed class StageStartButton : Component
{
    [Layout] readonly Button playButton = null!, simplifiedAutoButton = null!;
    [Layout] readonly SceneObject requiredAct = null!, requiredItem = null!, requiredRoom = null!, enough = null!, shortage = null!;
    [Layout] readonly Text requiredAmount = null!;
    [Layout] readonly GiftableObjectIcon itemIcon = null!;

    Stage? stage;
    bool canSimplify;

    /// Gets whether only the result is wanted.
    public Action<bool>? OnStartButtonClicked { get; set; }

    protected override void OnCreated()
    {
        playButton.OnOneClick(() => OnStartButtonClicked?.Invoke(false));
        simplifiedAutoButton.OnOneClick(() => OnStartButtonClicked?.Invoke(true));
        Watch(() => (stage, Player.Character.Characters.Count, Player.User.User?.CurrentAct, Player.User.User), now =>
        {
            if (now.stage != null && now.User != null) ShowPrice(now.stage, now.User);
        });
    }

    public void Set(Stage stage)
    {
        this.stage = stage;
        canSimplify = stage.MasterModel?.canPerformSimplePresentation == true;
        simplifiedAutoButton.OpenUnless(canSimplify ? null : "StageNoQuickMatch");
        simplifiedAutoButton.Object.Active = !Player.Mypage.IsNewcomer;     // who hasn't seen a match yet
    }

    /// Who can't pay may press it all the same, and is told how to get what is missing. So is a full club: somebody may join it there.
    void ShowPrice(Stage stage, User user)
    {
        var price = Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId) ?? new();
        bool full = stage.stageType == StageType.Match && !Player.Character.CanGetCharacter(user.characterCapacity);
        (requiredAct.Active, requiredItem.Active, requiredRoom.Active) = (!full && price.IsAct(), !full && !price.IsAct(), full);
        if (requiredItem.Active) itemIcon.SetGiftItem(price.resourceType, price.resourceId, 0);
        requiredAmount.Value = full ? Localize.I.Format("ScoutCharacterAmount", Player.Character.Characters.Count, user.characterCapacity)
            : requiredItem.Active ? Localize.I.Format("MultiplyFormat", stage.resourceAmount) : $"{-stage.resourceAmount}";
        enough.Active = !full && price.IsEnoughAmount(stage.resourceAmount);
        shortage.Active = !enough.Active;
    }

    public void SetButtonInteractable(bool enable) => (playButton.Interactable, simplifiedAutoButton.Interactable) = (enable, enable && canSimplify);
}
