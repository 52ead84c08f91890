/*
 * Runs the game from the title with scene layouts held in memory. The constructor adds the layouts
 * before it creates the host and starts the title. Tests then pass a scene change to Go, which
 * waits until no request is running and the loading cover is hidden, and compare History or Loaded
 * with the names they expect.
 */
namespace Quorvin;

/// The game with its real managers, covers and title, but with small screens for everything else.
sealed class ScreenGame : IDisposable
{
    readonly MemoryContent content = new();

    public ScreenGame()
    {
        foreach (var name in (string[])["MyPage", "Field", "Bench", "Replay", "Club", "Sheet"]) Add(name);
        Host = new();
        Preferences.SetInt("Tutorial.Finished", 1);
        Host.World.Start("Title");
        Host.Step(2);
    }

    public TestHost Host { get; }
    public SceneManager Manager => SceneManager.I;
    public string History => string.Join(' ', Manager.History.Reverse().Select(intent => intent.SceneName));
    /// <summary>
    /// Except also drops duplicates, so a scene loaded twice is named once.
    /// </summary>
    public string Loaded => string.Join(' ', Host.World.Scenes.Loaded.Select(scene => scene.Name).Except(["LoadingScreen", "TouchEffect"]));

    /// <summary>
    /// The component name must match a class: "Field" becomes FieldScene, while "MyPage" gets
    /// EmptyHome. A scene added later needs its own class.
    /// </summary>
    public void Add(string scene, string inside = "", string bgm = "") => content[$"layouts/Scene/{scene}.xml"] = $"""
        <Screen component="{(scene == "MyPage" ? nameof(EmptyHome) : $"{scene}Scene")}" bgmId="{bgm}">
          <Camera name="mainCamera" />
          <Canvas name="canvas" camera="#mainCamera">{inside}</Canvas>
        </Screen>
        """;

    public void AddDialog(string name, string attributes = "", string inside = "") =>
        content[$"layouts/Dialog/{name}.xml"] = $"""<Dialog component="{name}" anchor="center" size="400x300" {attributes}>{inside}</Dialog>""";

    /// Waits until the player can continue.
    public void Settle() => Host.Until(() => !Manager.Requesting && ModalScreenManager.I.GetLoadingHandler().Hidden);

    public void Go(Action change)
    {
        change();
        Settle();
    }

    public void Dispose() => content.Dispose();
}
