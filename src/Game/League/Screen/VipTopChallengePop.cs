using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// Names the challenge of a match at the top of the league.
public sealed class VipTopChallengePop : Component
{
    [Layout] readonly Text challengeText = null!;

    /// Hidden without a challenge.
    public void Show(LeagueMatchVipTopChallenge? challenge)
    {
        Object.Active = challenge != null;
        challengeText.Value = challenge?.title ?? "";
    }
}
