/*
 * Connects the home screen's buttons, fills its badges and hints, and switches between the
 * situation card and the room. Init runs once per loading, after the player's data has been
 * collected, and calls the other steps in order. ShowBadges is also repeated later, when a dialog
 * or another screen may have changed the counts. It starts ShowAims as a separate coroutine, so
 * the aims can appear some frames after the badges.
 */
using System.Collections;
using Quorvin.Scene.MyPage;
using Quorvin.Scene.MyPage.EasterEgg;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Scene;

/// The buttons of the home screen. Those with a <see cref="Door"/> know their destination.
public sealed partial class MyPageScene
{
    [Layout] readonly AnnouncementButton announcementButton = null!;
    [Layout] readonly PresentButton presentButton = null!;
    [Layout] readonly MyPageCampaignMissionButton campaignMissionButton = null!;
    [Layout] readonly MyPageGrowthMissionButton growthMissionButton = null!;
    [Layout] readonly OrivelleStoryButton orivelleStoryButton = null!;
    [Layout] readonly AsyncMissionAndGiftUpdater side = null!;
    [Layout] readonly TeamEvaluationButton teamEvaluationButton = null!;
    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly CountPopupBalloon schoolRequests = null!;
    [Layout] readonly CompetitionButton competitionButton = null!;
    [Layout] readonly SceneObject leagueMatchBalloon = null!, tacticsMark = null!, scoutButton = null!, shopTags = null!;
    [Layout] readonly MyPageRankingButton rankingButton = null!;
    [Layout] readonly FestivalPlate festival = null!;
    [Layout] readonly TeamContestDisplay teamContest = null!;
    [Layout] readonly CollectingMobilisationDisplay collecting = null!;
    [Layout] readonly AimTag aim = null!;
    [Layout] readonly TomorrowTag tomorrow = null!;
    [Layout] readonly NextRival rival = null!;

    [Layout] readonly Button gameButton = null!;
    /// <summary>
    /// Only one of the first two is useful at a time: screenButton is active while the controls are
    /// hidden. The back key reads that state, too, and then brings the controls back instead of
    /// offering the title.
    /// </summary>
    [Layout] readonly Button fullScreenButton = null!, screenButton = null!, switchButton = null!;

    // Spread over several frames to avoid a stutter. Only a visible card is created at once.
    IEnumerator Init()
    {
        yield return null;
        // The watch for a new day compares the current game date with this one. While it is unset,
        // the screen doesn't count as idle and can't reload itself.
        day = TimeManager.ToGameDate(TimeManager.Now);
        // The player's own setting is enough to show the card. Without it, the birthday switch
        // does so only on a visit without a greeting. The setting itself isn't changed here, so
        // the birthday card doesn't become the player's choice.
        SetCardActive(SettingManager.MyPageSituationCardOn || !greeted && BirthdayJackPlayer.EnableMyPageSwitch);
        if (!situationImageView.activeInHierarchy) yield return null;
        situationImageView.Init();
        yield return null;
        ShowBadges();
        BindButtons();
        TogglePlayBgm(situationImageView.activeInHierarchy);
    }

    void BindButtons()
    {
        announcementButton.OnOneClick(() =>
        {
            CrashService.LogEvent("AnnouncementLog", "From", "Home");
            AnnouncementScene.ChangeScene(new() { showAfterAuthContent = true, isNextSceneMyPage = true, isPreviousSceneMyPage = true }, SceneOption.Additive);
        });
        teamEvaluationButton.OnOneClick(ShowTeamRank);
        screenButton.Object.Active = false;
        // The callback waits until the controls have mostly slid out, so the button that brings
        // them back can't be pressed during the slide.
        fullScreenButton.OnOneClick(() => StartMovement(isHide: true, () =>
        {
            screenButton.Object.Active = true;
            situationImageUiRoot.Active = false;
        }));
        screenButton.OnOneClick(ShowControls);
        switchButton.OnOneClick(() =>
        {
            bool shown = !situationImageView.activeInHierarchy;
            SetCardActive(shown);
            // Init and SceneStart read this setting, so the choice also holds when the home screen
            // is loaded again.
            SettingManager.MyPageSituationCardOn = shown;
            if (shown) situationImageView.PlayVoice();
            TogglePlayBgm(shown);
        });
    }

    /// Called after the picture was shown without controls for a moment.
    void ShowControls()
    {
        if (situationImageView.activeInHierarchy) situationImageView.PlayVoice();
        StartMovement(isHide: false, () =>
        {
            screenButton.Object.Active = false;
            situationImageUiRoot.Active = situationImageView.activeInHierarchy;
        });
    }

    /// <summary>
    /// Reads the data already held by the player's models, so the requests must be complete before
    /// the first call. It has to stay repeatable: Init, Unmask and several dialogs call it.
    /// </summary>
    void ShowBadges()
    {
        announcementButton.UpdateCount();
        presentButton.UpdateCount();
        growthMissionButton.Set();
        campaignMissionButton.Setup();
        adventure.Get<AdventureMyPageDisplay>()!.Show();
        competitionButton.Set();
        rankingButton.InitButton();
        festival.Show();
        Run(ShowAims());
        rival.Show();
        teamContest.Show();
        collecting.Show();
        schoolRequests.Count = Player.Friendship.Data?.RequestedCount ?? 0;
        teamEvaluationButton.SetBalloonActive(TeamEvaluationRewardHelper.HasReceivableReward());
        Get<FromSecondDay>()!.Show();
    }

    // Finding a better line-up takes a moment, and the home screen doesn't wait for it.
    IEnumerator ShowAims()
    {
        // The large button leads to the opponent or story that it names. The steps are always one tab away.
        var home = Player.Mypage.Data?.mypage;
        // The first place found wins: the next story, then the goal, then the first aim that leads
        // to a match. With no story and the goal "league", the button opens the league and its
        // label changes to match. Without page data it falls back to "match".
        string place = home?.NextStory?.place ?? home?.goal?.place ?? home?.aims.Find(aim => aim.LeadsToMatch)?.place ?? "match";
        gameButton.Get<Door>()!.Place = place;
        gameButton.Object.Find<Text>("label").Key = place == "league" ? "LeagueMatch" : "FooterMatch";
        LineUpProposal? lineUp = null;
        bool isGuided = ClubRoomGuide.Waits;
        // Until then, the home screen only points at today's scouting.
        if (!Player.Mypage.IsNewcomer && !ScoutButton.IsFirstToday) yield return StrongerLineUpTag.Find(found => lineUp = found);
        // The line-up is still null here if the search was skipped or found nothing better.
        var first = FirstAim.Of(lineUp);
        // While the club room guide waits, only the debut may be pointed out. If scouting comes
        // first then, nothing is told and no mark is lit, but the decisions below still use the
        // real first aim.
        var told = first?.kind == Aim.Kind.Debut || !isGuided ? first : null;
        Get<HomeMarks>()!.Told = told?.kind switch
        {
            Aim.Kind.Scouting or Aim.Kind.DreamNine or Aim.Kind.Tickets => [scoutButton.Find("free")!, scoutButton.Find("badge")!],
            Aim.Kind.Keepsakes => [shopTags.Find("free")!],
            _ => [],
        };
        // The action depends on the first aim, even if the guide keeps that aim from being told.
        // Trust and keepsakes refresh the badges afterwards, which also looks for the next aim.
        aim.Show(told, first?.kind switch
        {
            Aim.Kind.Substitution => () => OrderFormationScene.ChangeScene(new() { proposal = lineUp }),
            Aim.Kind.Trust => () => TrustDeepening.DeepenAll(() =>
            {
                teamEvaluation.Reload();
                ShowBadges();
            }),
            Aim.Kind.Keepsakes => () => DialogUtil.ShowPurchaseStarDialogAsObservable(null, null, ShowBadges),
            _ => null,
        });
        // An aim for the team takes precedence over the tactics mark. Having no aim at all doesn't
        // suppress it.
        tacticsMark.Active = first is not { IsForTeam: true } && TacticsCommon.IsAnyUnlockable;
        tomorrow.Show(isDayDone: first == null);
        // A single mark is enough.
        leagueMatchBalloon.Active = Player.Mypage.LeagueRewardWaits && first?.kind is null or Aim.Kind.Training;
    }

    void ShowTeamRank()
    {
        if (Player.Team.Data?.order is not { } order)
        {
            Log.Error("The line-up isn't here yet");
            return;
        }
        // The line-up is saved first, and the evaluation dialog opens only when that has
        // succeeded. The balloon goes out through the dialog's callback.
        NetworkManager.I.Connect(new(new OrderSaveTask(order.Characters, order.CaptainId))
        {
            OnSuccess = () => TeamEvaluationMissionDialog.UpdateMissionAndShowDialog(TeamEvaluationRewardHelper.GetTeamEvaluation(),
                () => teamEvaluationButton.SetBalloonActive(false)),
        });
    }

    /// <summary>
    /// Keeps the card, the birthday visitors and the card's controls in step, and gives the place
    /// to the room when the card is off.
    /// </summary>
    void SetCardActive(bool active)
    {
        situationImageView.SetActive(active);
        birthdayJackPlayer.SetActive(active);
        situationImageUiRoot.Active = active;
        if (active) room.Hide();
        // The room is opened only if the card is off and the room isn't active yet, so repeated
        // calls with false don't open it again. The ground remains as the background when the room
        // can't be shown.
        ground.Active = active || !room.Object.Active && !room.Show();
        events.Align = events.Align with { Y = ground.Active ? 1 : 0 };
    }
}
