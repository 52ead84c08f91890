/*
 * Registers the place "gift" at start-up, which opens GiftScene additively.
 */
namespace Quorvin;

static class PresentPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("gift", _ => GiftScene.ChangeScene(option: SceneOption.Additive)));
}
