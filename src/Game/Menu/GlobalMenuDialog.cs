using System.Collections;
using Quorvin.Scene.MyPage;

namespace Quorvin.Scene;

/// The main menu. Each card leads to a place; a locked one explains why, and the menu stays open.
public sealed class GlobalMenuDialog : DialogBase<GlobalMenuDialog>
{
    const string OutKey = "Out", InState = "In", OutState = "Gone";

    // The cards accept input before the last ones have arrived.
    const float EnoughOfTheSlide = 0.3f;

    [Layout] readonly SceneObject touchPrevent = null!;
    [Layout] readonly Button closeButton = null!, optionButton = null!, titleButton = null!;
    [Layout] readonly MyPageCampaignMissionButton campaignMissionButton = null!;
    [Layout] readonly CountPopupBalloon presentPopup = null!, sisterSchoolPopup = null!;
    [Layout] readonly SceneObject shopSaleMark = null!, scoutExclamationMark = null!, drillExclamationMark = null!, participationExclamationMark = null!;
    [Layout] readonly GlobalMenuEvents events = null!;
    [Layout] readonly GlobalMenuCustom custom = null!;

    Animator Slide => Get<Animator>()!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(OnBackEvent);
        optionButton.OnOneClick(() => MenuConfigDialog.Open());
        titleButton.OnOneClick(() => ReturnToTitle.Ask(Close));
    }

    public override void Show()
    {
        ShowMarks();
        // The data may have changed since the home screen was open.
        NetworkManager.I.ConnectBackGround(new(new MypageTask(), new MissionSheetTask(MissionSheet.Category.Campaign),
            new MissionSheetTask(MissionSheet.Category.Growth))
        {
            OnSuccess = () =>
            {
                if (!Destroyed) ShowMarks();
            },
        });
        custom.Show();
        BackKeyEnable = false;
        touchPrevent.Active = true;
        Run(LetIn());
    }

    void ShowMarks()
    {
        var icon = Player.Mypage.Data?.mypage?.icon;
        presentPopup.Count = icon?.unreceivedGiftCount ?? 0;
        sisterSchoolPopup.Count = Player.Friendship.Data?.RequestedCount ?? 0;
        shopSaleMark.Active = icon is { KeepsakeWaits: true };
        scoutExclamationMark.Active = MyPage.ScoutButton.IsAnyFree || icon is { scoutTickets: > 0 };
        drillExclamationMark.Active = Places.FindOpen("drill") != null && Player.Drill.CallsPlayer;
        participationExclamationMark.Active = Places.FindOpen("participation") != null && Player.Participation.Greetable;
        campaignMissionButton.Setup();
        events.Show();
    }

    IEnumerator LetIn()
    {
        yield return Slide.WaitFor(InState, EnoughOfTheSlide);
        touchPrevent.Active = false;
        BackKeyEnable = true;
    }

    protected override void OnBackEvent()
    {
        if (custom.IsCustomizedState) custom.ConfirmClose();
        else Close(() => { });
    }

    /// Called for a press on a card. The back button of the next screen leads home, no matter what was open before.
    public override void Leave(Action go) => Close(() =>
    {
        SceneManager.I.ForgetWay();
        go();
    });

    public void Close(Action action)
    {
        touchPrevent.Active = true;
        BackKeyEnable = false;
        Slide.SetBool(OutKey, true);
        Run(Finish(action));
    }

    IEnumerator Finish(Action action)
    {
        yield return Slide.WaitFor(OutState, 1);
        Close();
        action();
    }
}
