/*
 * Registers the paths "menu" and "other" in Places before the first scene.
 */
namespace Quorvin;

static class MenuPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("menu", _ => GlobalMenuButton.OpenGlobalMenu()));
        Places.Add(new("other", _ => OtherScene.ChangeScene()));
    }
}
