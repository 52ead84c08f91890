/*
 * Prepares an adventure match and hands it to MatchEntry. SceneStart takes the match, shows both
 * teams and, for a match being restored, goes on without a tap. Otherwise a button leads through
 * Begin to Ask, which gets the match's response from storage or from the server, and StartMatch
 * builds the game from it. The player's team is read from the journey whenever it is needed, so
 * changes to the line-up count until the match starts.
 */
using Quorvin.Adventure;
using Quorvin.Dialog.AdventureMatchEventDialog;
using Quorvin.Match;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Scene;

/// Shows the company and its opponent before the match.
[TipsTag("match")]
[SceneManifest("OrivelleAdventureMatchConfirmation")]
public sealed class OrivelleAdventureMatchConfirmationScene : SceneBase<OrivelleAdventureMatchConfirmationScene, AdventureMatch>
{
    const string MusicOfMatch = "bgm_011";

    [Layout] readonly MatchConfirmationTeam playerTeamView = null!, opponentTeamView = null!;
    [Layout] readonly MatchCommonBg matchCommonBg = null!;
    [Layout] readonly MatchConfirmationWeather weathers = null!;
    [Layout] readonly Button orderButton = null!, opponentTeamButton = null!, quickButton = null!;
    [Layout] readonly MatchVsButton matchVsButton = null!;
    [Layout] readonly MatchSettingMenu matchStopSettingMenu = null!;

    AdventureMatch match = new();

    /// <summary>
    /// Usable only after SceneStart has accepted a match, which makes sure that the detail is
    /// there.
    /// </summary>
    MatchDetail Match => match.MatchDetail!;

    protected override void OnCreated()
    {
        orderButton.OnOneClick(OrivelleAdventure.UI.AdventureOrderButton.OpenAdventureOrderScene);
        opponentTeamButton.OnOneClick(() => EnemyOrderFormationScene.ChangeScene(new(Match.order!, Secret: false), SceneOption.Additive));
        matchVsButton.OnOneClick(() => Begin(isWatched: true));
        quickButton.OnSeenClick(() => Begin(isWatched: false));
    }

    protected override void SceneStart(AdventureMatch? adventureMatch)
    {
        // A missing match, detail or order sends the player back before any of them is used.
        if (adventureMatch?.MatchDetail?.order == null)
        {
            OrivelleAdventureScene.ChangeScene();
            return;
        }
        match = adventureMatch;
        ShowMyTeam();
        opponentTeamView.InitMember(Match.GetOpponentMatchConfirmationUser());
        weathers.Set(Match.weather);
        matchCommonBg.SetBg(Match.weather, Match.stadiumId, Match.GetOpponentMatchConfirmationUser().Uniform);
        matchVsButton.SetConsumptionResource(0, 0);
        if (match.RestoreGame) Ask(isWatched: true);
    }

    /// The player may have changed the line-up in the meantime.
    public override void Unmask()
    {
        base.Unmask();
        // When SceneStart has turned back, there may be no match detail, and CreateMyTeam would
        // fail on Match.batFirst.
        if (match.MatchDetail != null) ShowMyTeam();
    }

    /// Helpers can't be selected as girls for whom the match pauses.
    void ShowMyTeam()
    {
        playerTeamView.InitMember(CreateMyTeam());
        // Bench members are left out, and the rest are listed in batting order.
        matchStopSettingMenu.SetSetting(new(), new(),
            [.. AdventureManager.I.AdventureOrder.WithOpenPlaces().Where(cell => !cell.IsBenchMember).OrderBy(cell => cell.battingOrder)
                .Select(cell => cell.Character)]);
    }

    MatchConfirmationUser CreateMyTeam()
    {
        var (user, team) = (Player.User.User!, AdventureManager.I.MakeTeam());
        return new()
        {
            schoolName = user.schoolName,
            schoolSuffix = user.schoolSuffix,
            youthRank = user.youthRank,
            batFirst = Match.batFirst,
            captainId = team.CaptainId,
            teamGradeScore = AdventureMatchEventDialog.StrengthOf(team),
            characters = AdventureManager.I.MakeMatchConfirmationOrder(),
        };
    }

    /// Players may skip watching the match.
    void Begin(bool isWatched)
    {
        if (MatchEntry.HasScripts()) Ask(isWatched);
    }

    void Ask(bool isWatched)
    {
        // A stored response is used only when restoring; if none can be loaded, the request goes
        // out with resumes set.
        if (match.RestoreGame && MatchRestoreManager.LoadPlayBallResponseData() is { } stored)
        {
            StartMatch(stored, isWatched);
            return;
        }
        var task = new AdventureSquareMatchPlayBallTask();
        // The stored match carries the end of the current adventure, or the latest possible date
        // without one.
        MatchEntry.Ask(task, number => MatchRestoreManager.StoreAdventureMatch(match, Player.Adventure.Current?.EndAt ?? DateTime.MaxValue, number),
            resumes: match.RestoreGame, then: () => StartMatch(task.ResponseText!, isWatched));
    }

    void StartMatch(string response, bool isWatched)
    {
        var confirmed = new MatchConfirmationScene.Argument
        {
            matchType = MatchCommon.MatchType.Adventure, opponent = Match.GetOpponentMatchConfirmationUser(), isPvp = Match.order!.isPvp,
            stadiumId = Match.stadiumId, weather = Match.weather,
        };
        // The result has to copy RestoreGame here, before it is cleared below.
        var (own, result) = (CreateMyTeam(), new MatchResultScene.Argument { RestoreGame = match.RestoreGame, OverrideBgmName = MusicOfMatch });
        MatchConfirmationScene.ResultSetPrevious(confirmed, own.batFirst, result);
        var game = MatchEntry.CreateGame(confirmed, own, result);
        game.playerTeam.adventureOrder = true;
        game.stopSetting = matchStopSettingMenu.StopSetting;
        // From here on the match no longer counts as restored: another Ask with it would send a
        // request instead of loading the stored response.
        match.RestoreGame = false;
        MatchEntry.Begin(this, game, response, isWatched);
    }

    public override void SceneBackKeyDelegate()
    {
        // While loading shows, the key does nothing and the menu isn't even asked. Otherwise the
        // menu's Back gets the first turn, and the map opens only when that returns false.
        if (!ModalScreenManager.I.GetLoadingHandler().Showing && !matchStopSettingMenu.Back()) OrivelleAdventureMapScene.ChangeScene();
    }
}
