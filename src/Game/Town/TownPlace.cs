/*
 * Registers the path "townmap", whose number selects the spot to open, or 0 without one.
 */
namespace Quorvin.TownMap;

static class TownPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("townmap", path => TownMapScene.ChangeScene(new() { Spot = TownMapSpotLibrary.GetById(path.Int(1) ?? 0) })));
}
