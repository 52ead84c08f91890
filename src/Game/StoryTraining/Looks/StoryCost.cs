namespace Quorvin.Success;

/// The stamina cost of a training story. It is red when the player has too little; a full roster is shown beside it.
public sealed class StoryCost : Component
{
    int price;

    [Layout] readonly Text amount = null!, members = null!;
    [Layout] readonly SceneObject roster = null!, warning = null!;

    protected override void OnStarted() => Watch(
        () => (price, Player.User.User?.CurrentAct, Player.Character.Characters.Count, Player.User.User?.characterCapacity), _ => Show());

    public void Set(int price) => this.price = price;

    void Show()
    {
        if (Player.User.User is not { } user) return;
        warning.Active = user.CurrentAct < price;
        amount.Value = Localize.I.Format("MainStoryConsumeAct", price);
        roster.Active = !Player.Character.CanGetCharacter(user.characterCapacity);
        members.Value = Localize.I.Format("ScoutCharacterAmount", Player.Character.Characters.Count, user.characterCapacity);
    }
}
