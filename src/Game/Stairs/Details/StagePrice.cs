using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The cost of a match, and a note when the roster is too full for it.
public sealed class StagePrice : Component
{
    [Layout] readonly SceneObject act = null!, room = null!, enough = null!, shortage = null!;
    [Layout] readonly Text amount = null!, members = null!;
    [Layout] readonly GiftableObjectIcon item = null!;

    /// There is room for the reasons that prevent the match: the full roster, and how much of the fee is missing.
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
        if (item.Object.Active) item.SetGiftItem(price.resourceType, price.resourceId, 0);
        enough.Active = IsEnough && !full;
        shortage.Active = !enough.Active;
        amount.Value = tellsWhyNot && !IsEnough && !price.IsAct()
            ? Localize.I.Format("StageFeeMissing", stage.resourceAmount - GiftableTypeHelper.GetAmount(price.resourceType, price.resourceId))
            : $"{-stage.resourceAmount}";
    }
}
