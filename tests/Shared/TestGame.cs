using Quorvin.LocalServer;
using Quorvin.Scene.MyPage.LoginMovie;

namespace Quorvin;

/// The real game, played without a window against the real server. Both live by the clock of the frames, and every
/// request is answered in the frame after it was sent, so that a test repeats exactly.
sealed class TestGame : IDisposable
{
    const int MostTries = 1000;

    /// Read once for all tests of the program. None may change it.
    static GameContent? content;

    readonly string folder = Directory.CreateTempSubdirectory("quorvin-game").FullName;

    TestGame() => Open();

    /// At the title, on a machine that has never seen the game.
    public static TestGame New()
    {
        var game = new TestGame();
        LocalGame.Start(game.Server);
        return game;
    }

    /// At home, with a school whose tutorial is over.
    /// <param name="celebrates">The line-up's screen gives what the team's rank has earned by now, whatever else one wants there.</param>
    public static TestGame Ready(bool whole = false, bool celebrates = false)
    {
        var game = new TestGame();
        LocalGame.StartReady(game.Server, whole);
        // The last thing that home asks for, and its pictures.
        game.Until(() => game.Shows<Scene.MyPageScene>() && Player.MypageBanner.IsValid());
        game.Step(5);
        new LoginMovieData { id = 202604 }.Played = true;      // or this spring's film would come tomorrow
        if (celebrates) return game;
        Scene.OrderFormation.Helper.TeamEvaluationRewardHelper.TakeNewLetter();        // or home would celebrate it on the next visit
        Dialog.TeamEvaluationMissionDialog.LocalTeamEvaluationMission()!.rewardReceived = true;
        return game;
    }

    /// Taps through the stamps of the day until they are over.
    public void TakeBonus()
    {
        Until(() => Host.World.Scenes.Find<Scene.NomalLoginBonusView>() != null);
        while (Shows<Scene.LoginBonusScene>())
        {
            Tap("touchArea");
            Host.Seconds(0.6f);     // sooner, it would count as the same tap
        }
    }

    public TestHost Host { get; private set; } = null!;
    public WebHost Server { get; private set; } = null!;

    public IEnumerable<SceneObject> Roots => Living.Roots(Host);

    /// The program ends, however much was going on, and the player starts it again.
    public void Restart()
    {
        Server.Dispose();
        Open();
        LocalGame.Start(Server);
    }

    /// The screen or dialog lies open in front.
    public bool Shows<T>() where T : Component =>
        typeof(T).IsSubclassOf(typeof(SceneBase)) ? SceneManager.I is { Requesting: false, CurrentScene: T } && ModalScreenManager.I.GetLoadingHandler().Hidden
            : DialogManager.FrontDialog is T;

    /// Wherever it is, and also while it is switched off.
    public SceneObject Find(string name) => Roots.Select(root => root.Find(name)).First(found => found != null)!;

    /// It is there and switched on.
    public bool Sees(string name) => Roots.Any(root => root.Find(name) is { ActiveInTree: true });

    public void Tap(string name) => Host.Tap(name);
    public void Step(int frames = 1) => Host.Step(frames);

    /// Lets hours or days go by, for the game and for its server.
    public void Pass(TimeSpan time) => Host.World.Clock.Start += time;

    public void Until(Func<bool> condition)
    {
        try { Host.Until(condition); }
        catch (TimeoutException e) { throw new TimeoutException($"{e.Message}. In front: {Front}", e); }
    }

    // An error tells in its dialog why nothing went on.
    static string Front => DialogManager.FrontDialog is { } dialog
        ? $"{dialog.Object.Name}, {string.Join(" / ", dialog.Object.AllInChildren<Text>().Select(text => text.Value))}"
        : $"{SceneManager.I.CurrentScene?.Object.Name}";

    /// Lets the school have come further: the server's record takes these members. The game hears of it as it asks.
    public void Become(string record, object members)
    {
        Server.Dispose();
        SchoolFile.Change(DataFolder.Of("server"), record, System.Text.Json.JsonSerializer.Serialize(members));
        Server = StartServer();
        EnvironmentSetting.UseLocalServer(Server.Address);
        Send(new LoginTask(), new UserTask());
    }

    /// Sends requests as a screen does. An error fails the test.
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
