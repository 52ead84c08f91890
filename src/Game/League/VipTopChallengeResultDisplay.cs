using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// Whether the week's challenge was met in a league match.
public sealed class VipTopChallengeResultDisplay : Component
{
    [Layout] readonly Text[] challengeTexts = null!;
    [Layout] readonly SceneObject successPart = null!, failurePart = null!;

    public LeagueMatchVipTopChallenge? ChallengeDump { get; private set; }

    /// Stores the challenge, because the next one may arrive before this one is shown.
    public void SetChallengeStatus(bool cleared)
    {
        ChallengeDump = Player.LeagueMatchOpponentListController.Data?.LeagueMatchVipTopChallenge;
        if (ChallengeDump == null) return;
        foreach (var text in challengeTexts) text.Value = ChallengeDump.title;
        (successPart.Active, failurePart.Active) = (cleared, !cleared);
    }

    public void ShowChallengeStatus() => Object.Active = ChallengeDump != null;
}
