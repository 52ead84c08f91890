using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Scene;
using Quorvin.Scene.MyPage.LoginAnimation;

namespace Quorvin.Workbench;

/// The girls of a scouting theme introduce themselves. The theme is given by its place in the list.
static class Newcomers
{
    public static void Enter(int number)
    {
        Club.Found();
        var theme = GameJson.Read<ScoutPlan>(System.Text.Encoding.UTF8.GetString(Engine.ContentFiles.Read("server/gachas.json")!))!.themes[number];
        LoginAnimationScene.ChangeScene(
        [
            new LoginAnimationData { CharacterIds = theme.girls,
                Scouting = new() { title = theme.title, description = theme.description, backgroundImagePath = theme.Poster } },
        ], SceneOption.Additive);
    }
}
