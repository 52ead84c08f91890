/*
 * Registers the "adventure" place at startup; Rank is a delegate, so the limit is read on demand,
 * not during registration.
 */
namespace Quorvin.Adventure;

static class AdventurePlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("adventure", _ => OrivelleAdventureScene.ChangeScene())
    {
        Rank = () => SharedConstants.I.adventure.youthRankLimit,
        RankDialog = ("OrivelleAdventureTitle", "OrivelleAdventureYouthRankShortage"),
    });
}
