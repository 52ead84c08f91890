using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The buttons that start a match, with the cost. They stay enabled when the player can't pay, and then explain how to
/// get what is missing. The same goes for a full roster, because a new member may join in the match.
public sealed class StageStartButton : Component
{
    [Layout] readonly Button playButton = null!, simplifiedAutoButton = null!;
    [Layout] readonly List<StagePrice> prices = [];

    Stage? stage;

    /// Receives whether to show only the result.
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
        // for players who haven't seen a match yet
        simplifiedAutoButton.Object.Active = stage.MasterModel?.canPerformSimplePresentation == true && !Player.Mypage.IsNewcomer;
    }

    /// While the player is choosing a number of games to skip, she can't start one.
    public void SetButtonInteractable(bool enable)
    {
        foreach (var button in (Button[])[playButton, simplifiedAutoButton]) button.OpenUnless(enable ? null : "StairSkipCounted");
    }
}
