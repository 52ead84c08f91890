/*
 * Registers the place "records", which opens MatchResultLogScene, before the first scene.
 */
namespace Quorvin;

static class RecordsPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("records", _ => MatchResultLogScene.ChangeScene()));
}
