/*
 * Holds four views in one scene and shows one of them at a time. SceneStart fills in the team
 * evaluation, the partner and the last match, then opens the view that the argument asks for. The
 * buttons, the back key and the callback given to the profile form all go through ChangeViewMode,
 * which keeps currentMode, the visible view and the title in step.
 */
using Quorvin.Match;
using Quorvin.Match.Records;
using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene;

/// The club room: the school's public profile, and buttons to the club's records.
[TipsTag("common")]
[SceneManifest("ClubRoom", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ClubRoomScene : SceneBase<ClubRoomScene, ClubRoomScene.Argument>
{
    public sealed record Argument
    {
        /// <summary>
        /// Null opens the menu.
        /// </summary>
        public ViewMode? initViewMode;
    }

    /// The back button leads from each to the previous one.
    public enum ViewMode { Menu, ShowStatus, ChangeStatus, SelectSupporterCharacter }

    /// <summary>
    /// Indexed by ViewMode, so both must keep the same order and length: ShowStatus is 1 and takes
    /// "ClubRoomUserStatusTitle".
    /// </summary>
    static readonly string[] HeaderKeys = ["ClubRoomTitle", "ClubRoomUserStatusTitle", "UserStatusChangeHeader", "UserProfileSelectSupporterHeader"];

    ViewMode currentMode;

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly FavoriteCharacter favoriteChara = null!;
    [Layout] readonly ScoreLine first = null!, second = null!;
    [Layout] readonly Button profileButton = null!, changeStatusButton = null!;
    [Layout] readonly SceneObject menuView = null!, showStatusView = null!, selectSupporterCharacterView = null!, teamEvaluationHyphen = null!;
    [Layout] readonly ChangeUserStatusMode changeStatusView = null!;
    [Layout] readonly TeamEvaluation teamEvaluation = null!;

    protected override void OnCreated()
    {
        profileButton.OnOneClick(() => ChangeViewMode(ViewMode.ShowStatus));
        changeStatusButton.OnOneClick(() =>
        {
            ChangeViewMode(ViewMode.ChangeStatus);
            // Entering by this button drops edits left from an earlier visit. The way back from
            // the picker doesn't pass here, so it keeps them.
            changeStatusView.SetInputCurrent();
        });
        changeStatusView.ChangeViewMode = ChangeViewMode;
    }

    protected override void SceneStart(Argument? argument)
    {
        // Today's rank may not have been recorded yet.
        SetMaxTeamEvaluation(Math.Max(TeamEvaluationMissionDialog.LocalTeamEvaluationMission()?.progress ?? 0, TeamEvaluationRewardHelper.GetTeamEvaluation()));
        favoriteChara.Init();
        ShowLastMatch();
        ChangeViewMode(argument?.initViewMode ?? ViewMode.Menu);
    }

    void ShowLastMatch()
    {
        // Without a kept match, the score lines stay as the layout has them.
        if (LastScore.Kept is not { } match) return;
        string own = Player.User.User?.schoolName ?? "";
        // The school that bats first belongs on the upper line. If BatsFirst is false, top holds
        // Theirs, and the first line gets the rival's name.
        var (top, bottom) = match.BatsFirst ? (match.Own, match.Theirs) : (match.Theirs, match.Own);
        Write(first, match.BatsFirst ? own : match.Rival, string.Join(' ', top));
        Write(second, match.BatsFirst ? match.Rival : own, MatchCommon.LastHalfOf(new() { top = top, bottom = bottom }));

        static void Write(ScoreLine line, string school, string innings)
        {
            line.Object.Active = true;
            line.Object.Find<Text>("name").Value = school;
            line.Innings = innings;
        }
    }

    /// <summary>
    /// 0 points mean that there is no evaluation, and a hyphen takes the place of the image.
    /// </summary>
    void SetMaxTeamEvaluation(int points)
    {
        (teamEvaluation.Object.Active, teamEvaluationHyphen.Active) = (points != 0, points == 0);
        if (points != 0) teamEvaluation.SetImage(points);
    }

    void ChangeViewMode(ViewMode next)
    {
        currentMode = next;
        menuView.Active = next == ViewMode.Menu;
        showStatusView.Active = next == ViewMode.ShowStatus;
        changeStatusView.Object.Active = next == ViewMode.ChangeStatus;
        selectSupporterCharacterView.Active = next == ViewMode.SelectSupporterCharacter;
        // The partner is shared by the menu and the profile, so it isn't part of either view.
        favoriteChara.Object.Active = next is ViewMode.Menu or ViewMode.ShowStatus;
        commonHeader.SetTitle(HeaderKeys[(int)next]);
    }

    public override void SceneBackKeyDelegate()
    {
        // The modes are numbered in the order in which they are entered, so one less is the
        // previous view: from SelectSupporterCharacter, 3, to ChangeStatus, 2. From the menu, the
        // base class handles the key.
        if (currentMode == ViewMode.Menu) base.SceneBackKeyDelegate();
        else ChangeViewMode(currentMode - 1);
    }
}
