using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// What a match costs, and beside it whether the club is too full for it.
public sealed class StagePrice : Component
{
    [Layout] readonly SceneObject act = null!, room = null!, fee = null!, enough = null!, shortage = null!;
    [Layout] readonly Text amount = null!, members = null!;
    [Layout] readonly GiftableObjectIcon item = null!;

    /// Before anybody wants to pay, it says what the price is for instead of what she has.
    [Layout] readonly bool namesFee;

    /// It has room for what keeps her from the match: how full the club is, and how much of the fee is missing.
    [Layout] readonly bool tellsWhyNot;

    public bool IsEnough { get; private set; }

    public void Show(Stage stage, User user)
    {
        var price = Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId) ?? new();
        IsEnough = price.IsEnoughAmount(stage.resourceAmount);
        bool full = stage.stageType == StageType.Match && !Player.Character.CanGetCharacter(user.characterCapacity);
        Object.Active = full || !price.IsAct() || ActInformation.IsOfInterest;
        (act.Active, item.Object.Active) = (price.IsAct(), !price.IsAct());
        room.Active = members.Object.Active = full && tellsWhyNot;
        members.Value = Localize.I.Format("ScoutCharacterAmount", Player.Character.Characters.Count, user.characterCapacity);
        bool tellsMissing = tellsWhyNot && !IsEnough;
        fee.Active = namesFee && item.Object.Active && !tellsMissing;
        if (item.Object.Active) item.SetGiftItem(price.resourceType, price.resourceId, 0);
        enough.Active = IsEnough && !full;
        shortage.Active = !enough.Active;
        int held = price.IsAct() ? 0 : GiftableTypeHelper.GetAmount(price.resourceType, price.resourceId);
        amount.Value = price.IsAct() ? $"{-stage.resourceAmount}"
            : tellsMissing ? Localize.I.Format("StageFeeMissing", stage.resourceAmount - held)
            : IsEnough || namesFee ? Localize.I.Format("MultiplyFormat", stage.resourceAmount)
            : Localize.I.Format("NotEnoughItemAmountFormat", held, stage.resourceAmount);
    }
}
