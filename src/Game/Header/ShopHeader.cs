namespace Quorvin.GUI;

/// The player's currencies, and how many more players the club can take.
public sealed class ShopHeader : Component
{
    User? shown;

    [Layout] readonly Text starText = null!, clubBudgetText = null!, characterCapacityText = null!;
    [Layout] readonly Text? pocketMoneyText, starPiece;
    [Layout] readonly Button? starButton;
    [Layout] readonly HeaderStarAnimations starAnimations = null!;

    /// Keeps the old number of gems until the flying ones have arrived.
    public bool IsGetAfterAnimation { get; set; }

    /// Lets gems or gem pieces fly here from the middle of the screen, where they were shown. If there are both, only the pieces fly.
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
