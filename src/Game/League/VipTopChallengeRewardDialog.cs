/*
 * Shows the medals granted for a challenge and warns when the limit has cut them; the button
 * answers true, the back key false.
 */
namespace Quorvin.Dialog;

/// The medals for a challenge. The argument is how many of them the week's limit allows.
public sealed class VipTopChallengeRewardDialog : DialogBase<VipTopChallengeRewardDialog, int, bool>
{
    static readonly string MedalType = $"{GiftableType.Item}::{ItemType.Medal}";

    [Layout] readonly GiftableObjectIcon medalIcon = null!;
    [Layout] readonly Text warningText = null!;
    [Layout] readonly Button backButton = null!;

    protected override void OnCreated() => backButton.OnOneClick(() => Close(true));

    protected override void OnBackEvent() => Close(false);

    public override void Show(int count)
    {
        medalIcon.Object.Active = count > 0;
        if (count > 0) medalIcon.SetGiftItem(MedalType, SharedConstants.I.leagueMatch.vipTopMedal.itemMedalId, count);
        int promised = Player.LeagueMatchOpponentListController.Data?.LeagueMatchVipTopChallenge?.rewardMedalNum ?? 0;
        // Zero is tested first, whatever was promised. With 3 promised, a count of 2 gives the
        // second warning and 3 gives none. Without challenge data promised is 0, so a positive
        // count brings no warning.
        warningText.Value = count == 0 ? Localize.I.Get("LeagueMatchVipTopMedalLimitFullDescription")
            : count < promised ? Localize.I.Get("LeagueMatchVipTopMedalLimitDescription") : "";
    }
}
