/*
 * Supplies the empty scene from which other screens open, with a layout that is held in code and
 * handed out through the content sources; Enter also starts it and fills in a player.
 */
using System.Text;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Manager;

namespace Quorvin.Workbench;

/// An empty screen from which others can be opened.
[SceneManifest("Foyer")]
sealed class FoyerScene : SceneBase<FoyerScene>;

sealed class Foyer : IContentSource
{
    const string File = "layouts/Scene/Foyer.xml", Layout = """
        <Screen component="FoyerScene">
          <Camera name="mainCamera" />
          <Canvas name="canvas" camera="#mainCamera"><Shape fill="gradient.skyBackdrop" fillsWindow="true" /></Canvas>
        </Screen>
        """;

    public static void Serve()
    {
        // Exhibits call this each time they open, so the source is added only if none of its type
        // is there yet.
        if (!ContentFiles.Sources.Any(source => source is Foyer)) ContentFiles.Sources = ContentFiles.Sources.Add(new Foyer());
    }

    /// Simulates a school that isn't new, so that places show the current season.
    public static void Enter()
    {
        Serve();
        World.Current.Start("Foyer");
        Player.TutorialProgress.Set(new() { finished = true });
        Player.User.Set(new() { user = new() { fullName = "日向 あおい", schoolName = "凪ヶ丘", loginDaysCount = 2 } });
    }

    /// <summary>
    /// Answers for this one path with a fresh stream, and with null for others.
    /// </summary>
    public Stream? Open(string path) => path == File ? new MemoryStream(Encoding.UTF8.GetBytes(Layout)) : null;
    public IEnumerable<string> List(string folder) => [];
}
