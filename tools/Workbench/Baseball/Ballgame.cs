/*
 * Sets up a match between two schools or two given teams and starts its logic, on the match screen
 * or unseen. Begin and BeginUnseen share Meet, which fills the global game data before the first
 * play. Begin keeps the start data in the restore manager, so that an equal start resumes the
 * match, and Open runs a watcher that deletes the backup at the end. The tied match relies on
 * this: it stores a backup for innings that were not played on screen and lets Begin resume it.
 */
using System.Collections;
using System.Globalization;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Workbench.Baseball;

/// A match on the steps between two schools.
static class Ballgame
{
    const int Homer = 4, Strikeout = 7;

    /// Opens it on the match screen.
    /// <param name="isTied">The score is 1-1, and the match begins with the last out of the ninth inning.</param>
    public static void Open(int seed = 1, int own = 1, int rival = 2, int stadium = 1, int weather = 1, bool isTied = false)
    {
        ServerConstants.Read();
        Player.TutorialProgress.Set(new() { finished = true });
        var exhibition = new Exhibition(CultureInfo.CurrentUICulture.TwoLetterISOLanguageName);
        var (home, away) = (exhibition.PlaceOf(own), exhibition.PlaceOf(rival));
        var start = exhibition.Start(seed, home, away, Exhibition.Playbook);
        if (isTied) PlayNine(start);
        var match = Begin(start, exhibition.Schools[home].name, exhibition.Schools[away].name);
        (match.stadiumId, match.weather) = (stadium, weather);
        World.Current.Start("MatchAnimation");
        World.Current.Sequences.Run(ForgetAtEnd(match.LogicCore));
    }

    /// <summary>
    /// Has to run before Begin, which resumes only if the stored text equals the start it is given,
    /// forced steps included. The break point is one play before the last: with 56 plays the
    /// highest key is 112, so it is set to 110.
    /// </summary>
    static void PlayNine(MatchStart start)
    {
        start.forced = TiedAfter(MatchCommon.InningMax);
        MatchRestoreManager.StorePlayBallResponseData(GameJson.Write(start));
        MatchRestoreManager.RefreshBreakPoint(start.forced.Keys.Max() - 2, "");
    }

    /// Both sides begin with a home run, and then nobody scores.
    public static Dictionary<int, ForcedStep> TiedAfter(int innings)
    {
        List<int> plays = [.. Enumerable.Repeat(Strikeout, innings * 2 * MatchCommon.OutCountMax)];
        // The order of the two inserts matters. With three outs, this home run moves from index 3
        // to 4 once the other is put in front, and so opens the bottom half.
        plays.Insert(MatchCommon.OutCountMax, Homer);
        plays.Insert(0, Homer);
        // Keys go up in twos: play 0 gets key 2, play 4 gets key 10.
        return plays.Index().ToDictionary(play => 2 * play.Index + 2, play => new ForcedStep { result = play.Item });
    }

    /// Starts with the first pitch, or resumes an interrupted match.
    public static Game Begin(MatchStart start, string own = "A", string rival = "B")
    {
        Speed.KnowsCall = true;
        string response = GameJson.Write(start);
        bool goesOn = MatchRestoreManager.LoadPlayBallResponseData() == response;
        var match = Meet(start, own, rival);
        if (!goesOn) MatchRestoreManager.StorePlayBallResponseData(response);
        match.LogicCore.PlayBall(response);
        if (goesOn) LuaHelper.SetRestoreGame();
        return match;
    }

    /// The match isn't shown, and nothing is saved.
    public static Game BeginUnseen(MatchStart start)
    {
        var match = Meet(start, "A", "B");
        match.LogicCore.IsWatched = false;
        match.LogicCore.PlayBall(GameJson.Write(start));
        return match;
    }

    static Game Meet(MatchStart start, string ownName, string rivalName)
    {
        var (own, rival) = start.batFirst ? (start.batFirstTeam, start.fieldFirstTeam) : (start.fieldFirstTeam, start.batFirstTeam);
        var match = Context.GameData = new Game { matchType = MatchCommon.MatchType.Main, stadiumId = 1 };
        match.SetPlayerTeam(MatchConfirmationUser.Opponent(ownName, 0, !start.batFirst, own.order));
        match.SetRivalTeam(MatchConfirmationUser.Opponent(rivalName, 0, start.batFirst, rival.order));
        AtBatFromSimulator.InitInstance();
        return match;
    }

    static IEnumerator ForgetAtEnd(LogicCore core)
    {
        while (core.Simulator?.CheckGameSet() == false) yield return null;
        // If the simulator is gone before the game is set, the backup stays and the match can
        // still be resumed.
        if (core.Simulator != null) MatchRestoreManager.DeletedAllBackup();
    }
}
