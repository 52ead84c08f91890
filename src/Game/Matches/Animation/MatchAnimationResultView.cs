using Quorvin.Match;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Scene;

/// The final score. Meanwhile the server hears of it; when it has answered, a tap leads on.
public sealed partial class MatchAnimationResultView : Component
{
    // The match is over already, or can't be settled any more: there is nothing to say about it.
    const int AlreadySettled = 270007, NotToBeSettled = 270008, ResultLost = 460000;

    [Layout] readonly float waitTimeToActivateTouchArea;
    [Layout] readonly Text playerWinScore = null!, rivalWinScore = null!, playerLoseScore = null!, rivalLoseScore = null!, playerSchoolName = null!, rivalSchoolName = null!;
    [Layout] readonly MatchResult.WinOrLoseComponent caption = null!;
    [Layout] readonly MatchResultCharacters characters = null!;
    [Layout] readonly MatchCommonBg backgroundImage = null!;
    [Layout] readonly SceneObject lights = null!;
    [Layout] readonly Button touchArea = null!;

    MatchResultScene.Argument? result;
    bool answered, seen;

    static Match.Data.Game Game => Context.GameData!;

    protected override void OnCreated()
    {
        touchArea.Object.Active = false;
        touchArea.OnOneClick(GoOn);
    }

    /// It comes right after the last play, so its pictures have to be there.
    public void Prepare()
    {
        backgroundImage.SetBg(Game.weather, Game.stadiumId);
        HeadStart.DrawPictures(Object, inactive: true);
    }

    public void Enter(MatchResultScene.Argument result)
    {
        this.result = result;
        Object.Active = true;
        Show();
        Settle(result);
        After(waitTimeToActivateTouchArea, () => seen = true);
        Watch(() => answered && seen, ready =>
        {
            touchArea.Object.Active = ready;
            if (ready && MatchPreference.IsAutomaticLapsPlayingMatch) GoOn();
        });
    }

    void GoOn() => MatchResultScene.ChangeScene(result);

    void Show()
    {
        AudioManager.I.StopBgm();
        var game = Game;
        (playerWinScore.Value, playerLoseScore.Value) = (game.IsWin ? $"{game.playerScore}" : "", game.IsWin ? "" : $"{game.playerScore}");
        (rivalWinScore.Value, rivalLoseScore.Value) = (game.IsLose ? $"{game.rivalScore}" : "", game.IsLose ? "" : $"{game.rivalScore}");
        (playerSchoolName.Value, rivalSchoolName.Value) = (game.playerTeam.SchoolName, game.rivalTeam.SchoolName);
        if (game.IsWin) caption.ShowWin();
        else if (game.IsLose) caption.ShowLose();
        else caption.ShowDraw();
        lights.Active = game.IsWin;
        characters.Show(game);
        backgroundImage.SetBg(game.weather, game.stadiumId);
    }

    void Settle(MatchResultScene.Argument result)
    {
        if (!TutorialData.GetTutorialFinished()) answered = true;
        else if (Game.matchType == MatchCommon.MatchType.Practice)
        {
            result.Result = GameSet.EmptyResult;
            MatchRestoreManager.DeletedAllBackup();
            answered = true;
        }
        else
        {
            var task = GameSet.CreateTask(Game);
            NetworkManager.I.Connect(new TaskListInfo(task) { OnSuccess = () => Take(task.GameSetContent!, result), OnError = Refused });
        }
    }

    void Take(Model.MatchGameSetContent content, MatchResultScene.Argument result)
    {
        result.Result = content.Result;
        if (Game.matchType == MatchCommon.MatchType.Scarecrow) CountScarecrows(result);
        (result.CompetitionParam.CompetitionResult, result.CompetitionParam.ClassUpRewards) = (content.CompetitionResult, content.Result!.classPromotionRewards);
        ResultSetAfter(content, Game.matchType, result);
        // Whoever joins the club has a face then. Without one she comes all the same.
        AssetBundleManager.DownloadCharacterAssetsByCharacterIds(content.Result.DropRewards.Where(reward => reward.IsCharacter).Select(reward => reward.giftableId).Distinct(),
            Book, _ => Book(), LoadingScreen.ScreenType.Transparent, onConfirmCancelledCallback: Book);

        void Book()
        {
            UserSet(content, result, Game.orivelleStairsGameStageRequireResourceId, Game.resourceAmount);
            answered = true;
        }
    }

    /// Here the scripts know what there was to cheer for, and the rewards are for the number of matches.
    static void CountScarecrows(MatchResultScene.Argument argument)
    {
        var result = argument.Result!;
        var groupId = Master.Scarecrow.Get((int)argument.ScarecrowMatchParam.ScarecrowId)?.matchGradeEvaluateGroupId;
        var logs = argument.ScarecrowMatchParam.ScarecrowScoreLogs = LuaHelper.GetScarecrowScoreLogs();
        (result.gainYell, result.yellRewards) = (LuaHelper.GetScarecrowScore(), result.matchTimesRewards);
        result.gainYellDetails =
        [
            .. from log in logs
               let row = Master.MatchGradeEvaluate.FirstOrDefault(row => row.groupId == groupId && row.playType == log.playType)
               where row != null
               group log.count by row.id into same
               select new Model.MatchYellDetail { id = same.Key, count = same.Sum() },
        ];
    }

    internal static void Refused(ErrorResponse error)
    {
        LuaHelper.ResetScriptCache();
        if (error.Code is AlreadySettled or NotToBeSettled or ResultLost) MatchRestoreManager.DeletedAllBackup();
        if (error.Code is AlreadySettled or NotToBeSettled) MyPageScene.ChangeScene();
        else NetworkManager.ShowApiErrorDialog(error);
    }
}
