using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin;

/// The line-up: "order", one of its tabs as "order/batting", or with the bonuses of a mode "order/ranking/ID" and "order/tournament".
static class OrderPlaces
{
    /// The same with the strongest line-up as a proposal.
    public const string Best = "order/best";

    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("order", path =>
    {
        if (path.Word(1) == "tournament" && Places.WhyClosed("competition") == null) GoForTournament();
        else OrderFormationScene.ChangeScene(path.Word(1) switch
        {
            "ranking" => new() { rankingBonusId = (uint?)path.Int(2) },
            "best" => new() { proposesBest = true },
            "batting" => new() { tab = TabMode.BattingOrder },
            "pitching" => new() { tab = TabMode.PitcherRelief },
            "notes" => new() { tab = TabMode.PolicyNote },
            _ => null,
        });
    }));

    /// A tournament also needs the data about tired pitchers.
    static void GoForTournament() => NetworkManager.I.Connect(new(new CompetitionTask(), new CompetitionPitcherStatusTask())
    {
        OnSuccess = () => OrderFormationScene.ChangeScene(new() { competitionId = Player.Competition.CurrentCompetition?.Id }),
    });
}
