using Quorvin.LocalServer;
using Quorvin.Scene.MyPage.LoginMovie;

namespace Quorvin;

/// The real game without a window, with the real server. Both use the clock of the frames, and every request is answered in the
/// next frame, so that tests are repeatable.
sealed class TestGame : IDisposable
{
    const int MostTries = 1000;

    /// Read once for all tests of the program. Tests mustn't change it.
    static GameContent? content;

    readonly string folder = Directory.CreateTempSubdirectory("quorvin-game").FullName;

    TestGame() => Open();

    /// At the title, on a machine without any data of the game.
    public static TestGame New()
    {
        var game = new TestGame();
        LocalGame.Start(game.Server);
        return game;
    }

    /// On the home screen, with a school that has finished the tutorial.
    /// <param name="celebrates">Whether the line-up screen celebrates the team's rank, which some tests don't expect.</param>
    public static TestGame Ready(bool whole = false, bool celebrates = false)
    {
        var game = new TestGame();
        LocalGame.StartReady(game.Server, whole);
        // The last request of the home screen, and its pictures.
        game.Until(() => game.Shows<Scene.MyPageScene>() && Player.MypageBanner.IsValid());
        game.Step(5);
        new LoginMovieData { id = 202604 }.Played = true;      // otherwise the film for this spring would be shown the next day
        if (celebrates) return game;
        Scene.OrderFormation.Helper.TeamEvaluationRewardHelper.TakeNewLetter();        // otherwise the home screen would celebrate it on the next visit
        Dialog.TeamEvaluationMissionDialog.LocalTeamEvaluationMission()!.rewardReceived = true;
        return game;
    }

    /// Taps through the stamps of the day.
    public void TakeBonus()
    {
        Until(() => Host.World.Scenes.Find<Scene.NomalLoginBonusView>() != null);
        while (Shows<Scene.LoginBonusScene>())
        {
            Tap("touchArea");
            Host.Seconds(0.6f);     // an earlier tap would count as the same one
        }
    }

    public TestHost Host { get; private set; } = null!;
    public WebHost Server { get; private set; } = null!;

    public IEnumerable<SceneObject> Roots => Living.Roots(Host);

    /// Ends the program at any moment and starts it again.
    public void Restart()
    {
        Server.Dispose();
        Open();
        LocalGame.Start(Server);
    }

    /// Whether this screen or dialog is open in front.
    public bool Shows<T>() where T : Component =>
        typeof(T).IsSubclassOf(typeof(SceneBase)) ? SceneManager.I is { Requesting: false, CurrentScene: T } && ModalScreenManager.I.GetLoadingHandler().Hidden
            : DialogManager.FrontDialog is T;

    /// Finds an object anywhere, even if it is switched off.
    public SceneObject Find(string name) => Roots.Select(root => root.Find(name)).First(found => found != null)!;

    /// Whether the object exists and is switched on.
    public bool Sees(string name) => Roots.Any(root => root.Find(name) is { ActiveInTree: true });

    public void Tap(string name) => Host.Tap(name);
    public void Step(int frames = 1) => Host.Step(frames);

    /// Moves the clock of the game and its server forward.
    public void Pass(TimeSpan time) => Host.World.Clock.Start += time;

    public void Until(Func<bool> condition)
    {
        try { Host.Until(condition); }
        catch (TimeoutException e) { throw new TimeoutException($"{e.Message}. In front: {Front}", e); }
    }

    // The text of the dialog in front, which explains an error.
    static string Front => DialogManager.FrontDialog is { } dialog
        ? $"{dialog.Object.Name}, {string.Join(" / ", dialog.Object.AllInChildren<Text>().Select(text => text.Value))}"
        : $"{SceneManager.I.CurrentScene?.Object.Name}";

    /// Sets how far the school has come by changing these members of the server's record. The game notices when it sends its next
    /// requests.
    public void Become(string record, object members)
    {
        Server.Dispose();
        SchoolFile.Change(DataFolder.Of("server"), record, System.Text.Json.JsonSerializer.Serialize(members));
        Server = StartServer();
        EnvironmentSetting.UseLocalServer(Server.Address);
        Send(new LoginTask(), new UserTask());
    }

    /// Sends requests like a screen. An error fails the test.
    public void Send(params ApiTask[] tasks)
    {
        bool done = false;
        NetworkManager.I.Connect(new TaskListInfo(tasks) { OnSuccess = () => done = true,
            OnError = error => throw new InvalidOperationException($"Refused: {error.Code}") });
        Until(() => done);
    }

    public void Dispose()
    {
        Server.Dispose();
        for (int tries = 1; Directory.Exists(folder); tries++)
        {
            try { Directory.Delete(folder, true); }
            catch (IOException) when (tries < MostTries) { Thread.Sleep(20); }      // a download is still writing there
        }
    }

    void Open()
    {
        Host = new(dataFolder: folder);
        Server = StartServer();
    }

    WebHost StartServer()
    {
        var server = WebHost.Start(new(DataFolder.Of("server")) { Content = content, Clock = Host.World.Clock, Random = new(1) });
        content = server.Server.Content;
        return server;
    }
}
