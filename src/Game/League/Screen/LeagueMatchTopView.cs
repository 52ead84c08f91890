/*
 * Shows the player's league level on the steps and leads on into the league. Show keeps the flag
 * of its context in wasWanted, fills in the level, and then goes through the tutorial or the news
 * of a season without waiting for the button. Those paths and the button all end in
 * TransitLeagueMatchScene, which hands the kept flag to the league.
 */
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

/// The league's tab on the steps: the player's level, and the button to the league. It is hidden when it has nothing to show.
public sealed class LeagueMatchTopView : Component, IModeView
{
    const int LeagueLevelDefault = 1;

    [Layout] readonly Button leagueMatchChallengeButton = null!;
    [Layout] readonly LeagueMatchLevelIconPresenter levelIconPresenter = null!;
    [Layout] readonly Text levelText = null!;

    bool wasWanted;

    static bool IsAvailable => Player.Mypage.Data?.mypage?.isLeagueMatchAvailable == true;

    protected override void OnCreated() => leagueMatchChallengeButton.OnOneClick(TransitLeagueMatchScene);

    public void Show(Context context)
    {
        CommonHeader.CurrentHeader?.SetTitle("LeagueMatch");
        wasWanted = context.isWayToLeague;
        // A closed league or a null on the way to the level gives level 1, so the text and the
        // icon have a level to show. Level 3 reads the text LeagueMatchLevel3.
        int level = IsAvailable ? Player.LeagueMatchStatusController.Data?.LevelMaster?.level ?? LeagueLevelDefault : LeagueLevelDefault;
        levelText.Value = Localize.I.Get($"LeagueMatchLevel{level}");
        levelIconPresenter.Present(level);
        // Without the league, the player stays here, and only a click on the button brings up the
        // dialog that explains why.
        if (!IsAvailable) return;
        if (!LeagueMatchTutorial.IsTutorialNormalADone())
            LeagueMatchTutorial.ShowNormalA(leagueMatchChallengeButton.Object, levelIconPresenter.Object, TransitLeagueMatchScene);
        else TellOfSeason(TransitLeagueMatchScene);
    }

    /// Only the upper levels have seasons. A player who has just been promoted there knows the current one already.
    static void TellOfSeason(Action then)
    {
        // Asked before the next line saves, because the answer depends on the season that was
        // saved last.
        bool switched = Player.LeagueMatchStatusController.IsSeasonSwitchedFromLastSaved();
        LeagueMatchStatusController.SaveLastSwitchedSeasonId();
        if (!switched)
        {
            then();
            return;
        }
        var status = Player.LeagueMatchStatusController.Data!;
        string? level = status.LevelMaster?.LevelTitle;
        DialogUtil.ShowOkDialog(Localize.I.Get("LeagueMatchSeasonSwitchedDialogTitle"), status.vipRate > 0
            ? Localize.I.Format("LeagueMatchSeasonSwitchedDialogDescription", status.vipRate, level)
            : Localize.I.Format("LeagueMatchSeasonSwitchedFromZero", level), then);
    }

    void TransitLeagueMatchScene()
    {
        // Availability is read again at this moment, since the button can be clicked long after
        // Show.
        if (IsAvailable) LeagueMatchScene.Enter(wasWanted);
        else DialogUtil.ShowOkDialog(Localize.I.Get("LeagueMatchNotAvailableTitle"), Localize.I.Get("LeagueMatchNotAvailableMessage"),
            okButtonText: Localize.I.Get("Close"));
    }
}
