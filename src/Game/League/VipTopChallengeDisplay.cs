namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Model.Master;
using static Quorvin.Model.Master.LeagueMatchVipTopChallenge;

/// The challenge of a match at the top of the league: open, met or missed.
public sealed class VipTopChallengeDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly Text challengeText = null!;
    [Layout] readonly SceneObject inChallengePart = null!, successPart = null!, failurePart = null!;

    /// The scripts know the result of a play before it is shown.
    public ReloadType ReloadType => ReloadType.Delay;

    public static LeagueMatchVipTopChallenge? CurrentChallenge => Player.LeagueMatchOpponentListController.Data?.LeagueMatchVipTopChallenge;

    bool Applies => Context.GameData!.Mode is LeagueMode && CurrentChallenge != null;

    public void Reload()
    {
        Object.Active = Applies;
        if (!Applies) return;
        var challenge = CurrentChallenge!;
        challengeText.Value = challenge.title;
        var status = challenge.CheckChallenge(Context.LogicCore.GetMatchDetail());
        inChallengePart.Active = status == ChallengeStatus.InChallenge;
        successPart.Active = status == ChallengeStatus.Success;
        failurePart.Active = status == ChallengeStatus.Failure;
    }

    public void OnPlay() => Object.Active = Applies;
    public void OnWildView(bool on) => Object.Active = !on && Applies;
    public void OnDramaMode(bool on) => Object.Active = !on && Applies;
}
