using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The ways into a match, and what they cost. Whoever can't pay may press them all the same, and is told how to get what is missing.
/// So is a full club: somebody may join it there.
public sealed class StageStartButton : Component
{
    [Layout] readonly Button playButton = null!, simplifiedAutoButton = null!;
    [Layout] readonly List<StagePrice> prices = [];

    Stage? stage;

    /// Gets whether only the result is wanted.
    public Action<bool>? OnStartButtonClicked { get; set; }

    protected override void OnCreated()
    {
        playButton.OnOneClick(() => OnStartButtonClicked?.Invoke(false));
        simplifiedAutoButton.OnSeenClick(() => OnStartButtonClicked?.Invoke(true));
        Watch(() => (stage, Player.Character.Characters.Count, Player.User.User?.CurrentAct, Player.User.User), now =>
        {
            if (now is not { stage: { } wanted, User: { } user }) return;
            foreach (var price in prices) price.Show(wanted, user);
            bool isEnough = prices.TrueForAll(price => price.IsEnough);
            playButton.Get<ButtonFace>()!.Kind = isEnough ? "primary" : "disabled";
            simplifiedAutoButton.Get<ButtonFace>()!.Kind = isEnough ? "secondary" : "disabled";
        });
    }

    public void Set(Stage stage)
    {
        this.stage = stage;
        // who hasn't seen a match yet
        simplifiedAutoButton.Object.Active = stage.MasterModel?.canPerformSimplePresentation == true && !Player.Mypage.IsNewcomer;
    }

    /// Whoever has counted games to skip doesn't play one.
    public void SetButtonInteractable(bool enable)
    {
        foreach (var button in (Button[])[playButton, simplifiedAutoButton]) button.OpenUnless(enable ? null : "StairSkipCounted");
    }
}
