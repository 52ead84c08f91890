/*
 * Registers the place "items", which opens the item list additively.
 */
namespace Quorvin;

static class ItemPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("items", _ => ItemListScene.ChangeScene(option: SceneOption.Additive)));
}
