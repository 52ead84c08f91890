/*
 * Loads and shows the boss of the current set and leads to the match with her. Meet has to run
 * first: it stores the response in nextOpponent, plays the entrance dialog if this set hasn't had
 * it yet, and then calls Refresh. Refresh combines that response, which holds her words and the
 * hint, with the boss in the opponent list, who gives the captain, the school and the grade. The
 * buttons read nextOpponent too, and open no scene while it is null.
 */
using Quorvin.Characters;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene;

/// The boss at the end of a level.
public sealed class LeagueMatchBossPart : Component
{
    /// <summary>
    /// Holds the id of the set whose entrance was played last, not a yes or no. After set 12 it is
    /// 12, so the boss of set 13 enters again.
    /// </summary>
    const string LastPlayAnimationKey = "LeagueMatchBossAnimationPlayed";

    [Layout] readonly Button matchButton = null!, opponentOrderButton = null!;
    [Layout] readonly SceneObject promotionMatchObject = null!, challengeMatchObject = null!, nextLevel = null!;
    [Layout] readonly LiveFigure characterImage = null!;
    [Layout] readonly TeamEvaluation rivalTeamEvaluation = null!;
    [Layout] readonly Text rivalSchoolName = null!, captainName = null!, bossSerif = null!, nextLevelText = null!, matchLabel = null!, userHint = null!;

    [Layout] readonly ScoutedOrder scoutedOrder = null!;

    LeagueMatchBossOpponent? nextOpponent;

    static LeagueMatchStatus Status => Player.LeagueMatchStatusController.Data!;

    protected override void OnCreated()
    {
        matchButton.OnOneClick(TransitMatchConfirmationScene);
        opponentOrderButton.OnOneClick(() => { if (nextOpponent?.order is { } order) EnemyOrderFormationScene.ChangeScene(new(order), SceneOption.Additive); });
    }

    /// Lets the next boss play her entrance animation again.
    public static void DeleteBossAnimationPrefs()
    {
        Preferences.DeleteKey(LastPlayAnimationKey);
        Preferences.Save();
    }

    /// Loads the boss. She plays an entrance animation the first time.
    public void Meet()
    {
        var task = new LeagueMatchOpponentOrderTask();
        NetworkManager.I.ConnectParallel(new(task)
        {
            OnSuccess = () =>
            {
                nextOpponent = task.Response?.boss;
                int set = Status.set!.leagueMatchSetId;
                // Without a known captain nobody can enter, so the screen is filled at once and
                // the set isn't marked as played.
                if (Preferences.GetInt(LastPlayAnimationKey) == set || Captain is not { } captain) Refresh();
                else LeagueMatchBossTriggerDialog.Ask(new(Status.IsVip, captain, Boss?.SchoolName ?? "", Boss?.uniform, Words, IsGlad), _ =>
                {
                    // Stored when the dialog answers, not when it opens, so an entrance that was
                    // cut short by leaving the game plays again.
                    Preferences.SetInt(LastPlayAnimationKey, set);
                    Preferences.Save();
                    // The player may have left this screen while the dialog was open.
                    if (this.Alive()) Refresh();
                });
            },
        });
    }

    static LeagueMatchBossMatchInformation? Boss => Player.LeagueMatchOpponentListController.Data?.boss;
    string Words => nextOpponent?.bossWord ?? "";
    /// <summary>
    /// One exclamation mark anywhere in her words is enough, full-width or ASCII. Empty words leave
    /// her serious.
    /// </summary>
    bool IsGlad => Words.AsSpan().ContainsAny("！!");
    static Model.Master.Character? Captain => Master.Character.Get(Boss?.captainMasterId ?? 0);

    void Refresh()
    {
        // The part becomes visible only here, after the response and the entrance, so that it
        // doesn't show the boss too early.
        Object.Active = true;
        (promotionMatchObject.Active, challengeMatchObject.Active) = (!Status.IsVip, Status.IsVip);
        // The next level is announced only before a promotion, and not when there is no level
        // above.
        nextLevel.Active = Status is { IsVip: false, LevelMaster.NextLevel: not null };
        nextLevelText.Value = Status.LevelMaster?.NextLevel is { } next ? Localize.I.Format("LeagueMatchBossNextLevel", next.LevelTitle) : "";
        if (Boss is { } boss)
        {
            rivalTeamEvaluation.SetImage(boss.teamGradeScore);
            rivalSchoolName.Value = boss.SchoolName;
        }
        bossSerif.Value = Words;
        matchLabel.Value = Localize.I.Get(nextOpponent is { isAgain: true } ? "LeagueMatchBossAgain" : "LeagueMatchBossStart");
        (userHint.Object.Active, userHint.Value) = (nextOpponent is { userHint: not "" }, nextOpponent?.userHint ?? "");
        // A set that isn't in the master data is shown as tactic group 0.
        scoutedOrder.Show(Master.LeagueMatchSet.Get(Status.set!.leagueMatchSetId)?.tacticGroupId ?? 0);
        characterImage.Object.Active = Captain != null;
        captainName.Value = Captain?.GetCharacterProfile()?.FullName ?? "";
        // Her picture has been hidden above in this case, so its old shot can stay.
        if (Captain is not { } captain) return;
        // Her face suits her words.
        characterImage.Shot = Match.Bearing.Awaiting(characterImage.Shot, captain, Boss?.uniform, ready: IsGlad) with
        {
            Expression = IsGlad ? "laugh" : "serious", Eyes = IsGlad ? "normal" : null,
        };
    }

    void TransitMatchConfirmationScene()
    {
        if (!Player.LeagueMatchStatusController.EndsWithSeason() && nextOpponent is { } boss)
            MatchConfirmationScene.ChangeScene(LeagueMode.Match(boss.GetOpponentMatchConfirmationUser(), boss.stadiumId, boss.weather, boss.order));
    }
}
