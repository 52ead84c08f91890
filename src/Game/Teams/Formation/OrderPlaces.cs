namespace Quorvin;

/// The line-up: "order", or with what counts in a mode "order/ranking/ID" and "order/tournament".
static class OrderPlaces
{
    /// The same with the strongest line-up already proposed.
    public const string Best = "order/best";

    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("order", path =>
    {
        if (path.Word(1) == "tournament" && Places.WhyClosed("competition") == null) GoForTournament();
        else OrderFormationScene.ChangeScene(path.Word(1) switch
        {
            "ranking" => new() { rankingBonusId = (uint?)path.Int(2) },
            "best" => new() { proposesBest = true },
            _ => null,
        });
    }));

    /// It also has to know who is tired.
    static void GoForTournament() => NetworkManager.I.Connect(new(new CompetitionTask(), new CompetitionPitcherStatusTask())
    {
        OnSuccess = () => OrderFormationScene.ChangeScene(new() { competitionId = Player.Competition.CurrentCompetition?.Id }),
    });
}
