using System.Collections;
using System.Globalization;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Workbench.Baseball;

/// A match between two schools on its own screen. One that was broken off goes on.
static class Ballgame
{
    public static void Open(int seed = 1, int own = 1, int rival = 2, int stadium = 1, int weather = 1)
    {
        ServerConstants.Read();
        Player.TutorialProgress.Set(new() { finished = true });
        var exhibition = new Exhibition(CultureInfo.CurrentUICulture.TwoLetterISOLanguageName);
        var start = exhibition.Start(seed, own - 1, rival - 1, Exhibition.Playbook);
        string response = GameJson.Write(start);
        bool goesOn = MatchRestoreManager.LoadPlayBallResponseData() == response;

        var match = Context.GameData = new Game { matchType = MatchCommon.MatchType.Main, stadiumId = stadium, weather = weather };
        var (ownOrder, rivalOrder) = start.batFirst ? (start.batFirstTeam.order, start.fieldFirstTeam.order)
            : (start.fieldFirstTeam.order, start.batFirstTeam.order);
        match.SetPlayerTeam(MatchConfirmationUser.Opponent(exhibition.Schools[own - 1].name, 0, !start.batFirst, ownOrder));
        match.SetRivalTeam(MatchConfirmationUser.Opponent(exhibition.Schools[rival - 1].name, 0, start.batFirst, rivalOrder));
        if (!goesOn) MatchRestoreManager.StorePlayBallResponseData(response);
        AtBatFromSimulator.InitInstance();
        match.LogicCore.PlayBall(response);
        if (goesOn) LuaHelper.SetRestoreGame();
        World.Current.Start("MatchAnimation");
        World.Current.Sequences.Run(ForgetAtEnd(match.LogicCore));
    }

    static IEnumerator ForgetAtEnd(LogicCore core)
    {
        while (core.Simulator?.CheckGameSet() == false) yield return null;
        if (core.Simulator != null) MatchRestoreManager.DeletedAllBackup();
    }
}
