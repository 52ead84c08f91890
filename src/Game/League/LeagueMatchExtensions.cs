namespace Quorvin;

/// What a league match changes before the server is asked again.
public static class LeagueMatchExtensions
{
    extension(LeagueMatchOpponentListController opponents)
    {
        public void IncrementResult(MatchResultScene.Argument resultArgument)
        {
            int top = resultArgument.InningScores?.top?.Sum() ?? 0, bottom = resultArgument.InningScores?.bottom?.Sum() ?? 0;
            if (resultArgument.Bat1St == MatchResultScene.Bat1st.Left) opponents.IncrementResult(top, bottom);
            else opponents.IncrementResult(bottom, top);
        }
    }

    extension(LeagueMatchStatusController status)
    {
        public void UpdateStatus(MatchResultScene.Argument? resultArgument)
        {
            if (resultArgument != null) status.UpdateStatus(resultArgument.IsVictory);
        }

        /// Whether the season has ended meanwhile. The player hears of it, and comes back to the league's tab.
        public bool EndsWithSeason()
        {
            if (!status.IsSeasonSwitchedFromSeasonEnd()) return false;
            ReturnLeagueTopWithSeasonSwitchMessage();
            return true;
        }

        /// The season is over: nothing that was open in it goes on.
        public static void ReturnLeagueTopWithSeasonSwitchMessage() => OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("LeagueMatchSeasonSwitchedWarningTitle"),
            description = Localize.I.Get("LeagueMatchSeasonSwitchedWarningDescription"),
            okButton = OkCancelDialog.ButtonParameter.Ok(),
            cancelButton = null,
        }, _ => LeaguePlace.Go());
    }
}
