using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// Names the task of a match at the top of the league.
public sealed class VipTopChallengePop : Component
{
    [Layout] readonly Text challengeText = null!;

    /// Without one there is nothing to see.
    public void Show(LeagueMatchVipTopChallenge? challenge)
    {
        Object.Active = challenge != null;
        challengeText.Value = challenge?.title ?? "";
    }
}
