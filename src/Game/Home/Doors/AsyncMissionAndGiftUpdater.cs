namespace Quorvin.Scene;

/// Updates the numbers of presents and mission rewards in the background.
public sealed class AsyncMissionAndGiftUpdater : Component
{
    [Layout] readonly MyPage.PresentButton presentButton = null!;
    [Layout] readonly MyPage.MyPageCampaignMissionButton campaignMissionButton = null!;

    public bool UpdatingInProgress { get; private set; }

    public void Ask()
    {
        if (UpdatingInProgress) return;
        UpdatingInProgress = true;
        // After a failure, the next update tries again.
        NetworkManager.I.ConnectBackGround(new(new MissionSheetTask(MissionSheet.Category.Campaign), new MypageTask())
        {
            OnSuccess = () =>
            {
                UpdatingInProgress = false;
                if (Destroyed) return;
                presentButton.UpdateCount();
                campaignMissionButton.Setup();
            },
            OnError = _ => UpdatingInProgress = false,
            OnCanceled = () => UpdatingInProgress = false,
        });
    }
}
