namespace Quorvin.Success;

/// The stamina that a training story takes. What keeps the player from starting it is red: too little of it, or a full roster.
public sealed class StoryCost : Component
{
    int price;

    [Layout] readonly Text amount = null!;
    [Layout] readonly SceneObject stamina = null!, members = null!, warning = null!;

    protected override void OnStarted() => Watch(
        () => (price, Player.User.User?.CurrentAct, Player.Character.Characters.Count, Player.User.User?.characterCapacity), _ => Show());

    public void Set(int price) => this.price = price;

    void Show()
    {
        if (Player.User.User is not { } user) return;
        bool full = !Player.Character.CanGetCharacter(user.characterCapacity);
        (stamina.Active, members.Active, warning.Active) = (!full, full, full || user.CurrentAct < price);
        amount.Value = full ? Localize.I.Format("ScoutCharacterAmount", Player.Character.Characters.Count, user.characterCapacity)
            : Localize.I.Format("MainStoryConsumeAct", price);
    }
}
