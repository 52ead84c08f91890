/*
 * Registers the place "tactic" before the first scene, so that it opens TacticsOpeningScene.
 */
namespace Quorvin;

static class TacticsPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("tactic", _ => TacticsOpeningScene.ChangeScene()) { AskedAtHome = () => [new TacticsTask()] });
}
