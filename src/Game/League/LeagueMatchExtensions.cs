namespace Quorvin;

/// Updates the league data after a match, before it is loaded again.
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

        /// Returns whether the season has ended in the meantime. If so, the player is told, and returns to the league's tab.
        public bool EndsWithSeason()
        {
            if (!status.IsSeasonSwitchedFromSeasonEnd()) return false;
            ReturnLeagueTopWithSeasonSwitchMessage();
            return true;
        }

        /// The season is over, so the player's current actions in it are canceled.
        public static void ReturnLeagueTopWithSeasonSwitchMessage() => OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("LeagueMatchSeasonSwitchedWarningTitle"),
            description = Localize.I.Get("LeagueMatchSeasonSwitchedWarningDescription"),
            okButton = OkCancelDialog.ButtonParameter.Ok(),
            cancelButton = null,
        }, _ => LeaguePlace.Go());
    }
}
