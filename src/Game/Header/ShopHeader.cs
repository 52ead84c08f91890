namespace Quorvin.GUI;

/// What the player can spend, and how many players the club still takes.
public sealed class ShopHeader : Component
{
    User? shown;

    [Layout] readonly Text starText = null!, clubBudgetText = null!, characterCapacityText = null!;
    [Layout] readonly Text? pocketMoneyText, starPiece;
    [Layout] readonly Button? starButton;
    [Layout] readonly HeaderStarAnimations starAnimations = null!;

    /// Keeps the old number of gems until those that still fly have arrived.
    public bool IsGetAfterAnimation { get; set; }

    /// Lets gems or their pieces fly here from the middle, where the player has just seen them. When there are both, the pieces fly.
    public void Receive(IReadOnlyCollection<GiftableReward> rewards)
    {
        var canvas = SceneManager.I.CurrentScene!.Canvas.Object;
        if (rewards.Any(reward => reward.IsStarPiece())) starAnimations.StarDustGet(canvas, Land);
        else if (rewards.Any(reward => reward.IsStar())) starAnimations.StarGet(canvas, Land);
        else Land();

        void Land() => IsGetAfterAnimation = false;
    }

    protected override void OnCreated()
    {
        starButton.OnSeenClick(StarTexts.Buy);
        Watch(() => Player.User.User, user =>
        {
            if (user == null) return;
            pocketMoneyText?.Value = user.PocketMoney;
            clubBudgetText.Value = user.ClubBudget;
        });
        Watch(() => IsGetAfterAnimation ? shown : Player.User.User, user => StarTexts.Show(shown = user, starText, starPiece));
        Watch(() => (Count: Player.Character.IsValid() ? Player.Character.Characters.Count : 0, Room: Player.User.User?.characterCapacity ?? 0),
            roster => characterCapacityText.Value = StarWithCharacterCapacity.AmountText(roster.Count, roster.Room));
    }

    public void HideStarButton() => starButton?.Object.Active = false;
}
