/*
 * Loads the promotion data from the server, then copies a row for each reward that
 * LeagueMatchPromotionRewardListHelper returns. The rows depend on the response, so they are
 * created only in OnSuccess.
 */
using System.Collections;

namespace Quorvin.Dialog;

/// All rewards for future promotions, the next level first.
public sealed class LeagueMatchPromotionRewardListDialog : DialogBase<LeagueMatchPromotionRewardListDialog>
{
    const int RowsAtOnce = 8;

    [Layout] readonly SceneObject listItemRoot = null!;
    [Layout] readonly LeagueMatchPromotionRewardListItem listItemOrigin = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(Close);

    public override void Show()
    {
        var promotions = new LeagueMatchPromotionTask();
        NetworkManager.I.Connect(new(promotions) { OnSuccess = () => Run(CreateRewardList(promotions)) });
    }

    IEnumerator CreateRewardList(LeagueMatchPromotionTask promotions)
    {
        foreach (var (place, row) in LeagueMatchPromotionRewardListHelper.GetSortedItemArguments(promotions).Index())
        {
            // Spreads the work over frames: places 0 to 7 are created together, then one row per
            // frame. With 20 rows, the last 12 take a frame each.
            if (place >= RowsAtOnce) yield return null;
            listItemOrigin.Object.Copy<LeagueMatchPromotionRewardListItem>(listItemRoot).Set(row);
        }
    }
}
