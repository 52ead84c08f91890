namespace Quorvin;

/// The line-up: "order", or with what counts in a mode "order/ranking/ID" and "order/tournament".
static class OrderPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("order", path =>
    {
        if (path.Word(1) == "tournament" && Places.WhyClosed("competition") == null) GoForTournament();
        else OrderFormationScene.ChangeScene(path.Word(1) == "ranking" ? new() { rankingBonusId = (uint?)path.Int(2) } : null);
    }));

    /// It also has to know who is tired.
    static void GoForTournament() => NetworkManager.I.Connect(new(new CompetitionTask(), new CompetitionPitcherStatusTask())
    {
        OnSuccess = () => OrderFormationScene.ChangeScene(new() { competitionId = Player.Competition.CurrentCompetition?.Id }),
    });
}
