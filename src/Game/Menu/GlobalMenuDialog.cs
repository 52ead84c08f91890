using System.Collections;
using Quorvin.Scene.MyPage;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Leads everywhere. Its cards are doors: one that isn't open yet says so, and the menu stays.
public sealed class GlobalMenuDialog : DialogBase<GlobalMenuDialog>
{
    const string OutKey = "Out", InState = "In", OutState = "Gone";

    // The cards can be pressed while the last of them are still on their way.
    const float EnoughOfTheSlide = 0.3f;
    const float FingerSize = 0.7f;

    [Layout] readonly SceneObject touchPrevent = null!;
    [Layout] readonly Button closeButton = null!, optionButton = null!, titleButton = null!;
    [Layout] readonly SceneObject gameButton = null!;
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
        bool free = TutorialData.GetTutorialFinished();
        ShowMarks(free);
        // Much may have been done since home was left.
        if (free) NetworkManager.I.ConnectBackGround(new(new MypageTask())
        {
            OnSuccess = () =>
            {
                if (!Destroyed) ShowMarks(free);
            },
        });
        events.Show();
        custom.Show(canArrange: free);
        BackKeyEnable = false;
        touchPrevent.Active = true;
        Run(free ? LetIn() : Guide());
    }

    void ShowMarks(bool free)
    {
        var icon = free ? Player.Mypage.Data?.mypage?.icon : null;
        presentPopup.Count = icon?.unreceivedGiftCount ?? 0;
        sisterSchoolPopup.Count = free ? Player.Friendship.Data?.RequestedCount ?? 0 : 0;
        shopSaleMark.Active = icon is { KeepsakeWaits: true };
        scoutExclamationMark.Active = icon is { displayFreeGachaIcon: true } or { scoutTickets: > 0 };
        drillExclamationMark.Active = free && Places.FindOpen("drill") != null && Player.Drill.AnyFinishDrill;
        participationExclamationMark.Active = free && Places.FindOpen("participation") != null && Player.Participation.Greetable;
        campaignMissionButton.Setup();
    }

    IEnumerator LetIn()
    {
        yield return Slide.WaitFor(InState, EnoughOfTheSlide);
        touchPrevent.Active = false;
        BackKeyEnable = true;
    }

    /// Newcomers come here on their way to the second match, and nowhere else.
    IEnumerator Guide()
    {
        yield return Slide.WaitFor(InState, 1);
        yield return GuidedTap.On(gameButton, null, GuideFingerData.Direction.Up, Sound.Press,
            () => TutorialManager.I.PassageCheckPoint(TutorialProgress.MatchPartBStart_1, TutorialScene.PartBGameScene), FingerSize);
    }

    protected override void OnBackEvent()
    {
        if (custom.IsCustomizedState) custom.ConfirmClose();
        else Close(() => { });
    }

    /// Through one of the cards. Behind the next screen lies only home, whatever was shown before.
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
