using System.Runtime.InteropServices;
using Quorvin;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;

const string Title = "Quorvin";

if (args.Contains("--help") || args.Contains("-h")) return Explain(Console.Out, 0);
if (Options.Parse(args) is not { } options) return Explain(Console.Error, 2);
SystemHeap.Limit();
try { ChooseFolders(); }
catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return Fail($"There is no folder for the player's data: {e.Message}"); }
LogFile.Open();
AppDomain.CurrentDomain.UnhandledException += (_, e) => Log.Error($"{e.ExceptionObject}");
AppDomain.CurrentDomain.ProcessExit += (_, _) => Log.Write(LogLevel.Info, "The program ends");      // without this line it has crashed
var server = Task.Run(() => WebHost.Start(new(DataFolder.Of("server"))));
try
{
    Play();
    return 0;
}
catch (NoScreenException e) { return Fail(e.Message); }
// As when it was started inside its archive, which hands out the program alone. Whoever calls a library first hides what is missing.
catch (Exception e) when (e.GetBaseException() is DllNotFoundException or FileNotFoundException or DirectoryNotFoundException)
{
    return Fail("""
        ゲームのファイルが足りません。アーカイブをすべて展開してから、その中で起動してください。
        Some of the game's files are missing. Unpack the whole archive, then start the game from there.
        """, e.GetBaseException().Message);
}
finally
{
    Task.WaitAny(server); // it may still be writing its first file
    if (options.ThrowAway) DataFolder.Delete();
}

void ChooseFolders()
{
    // The system's own takes the place of a temporary folder that is gone.
    if (!Directory.Exists(Path.GetTempPath())) Environment.SetEnvironmentVariable("TMPDIR", null);
    if (options.Data != null) DataFolder.Root = options.Data;
    if (options.ThrowAway) DataFolder.Root = Directory.CreateTempSubdirectory("quorvin-").FullName;
}

// The window opens while the server starts and others prepare the first screen.
void Play()
{
    var world = new World(Random.Shared.Next());
    TimeManager.Clock = TimeProvider.System;
    var ready = HeadStart.Begin($"Scene/{LocalGame.FirstScreen}");
    using var window = new GameWindow(Title, world);
    // The player's session ends, or the terminal closes from which she has started the game.
    using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
    using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Leave);
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
    void Leave(PosixSignalContext signal)
    {
        signal.Cancel = true;
        window.Close();
    }
    ready.Wait();
    world.Sound.OpenLoudspeakers();
    using var host = server.GetAwaiter().GetResult();
    if (options.Ready) LocalGame.StartReady(host);
    else LocalGame.Start(host);
    // For those who follow what happens: Info, Warning or Error.
    if (Enum.TryParse(Environment.GetEnvironmentVariable("QUORVIN_LOG"), out LogLevel least)) Log.Least = least;
    window.FrameDone += () =>
    {
        if (world.Frame == 1) host.Server.WarmUp();     // earlier, the first picture would wait for it
        if (world.RealTime > options.Seconds) window.Close();
    };
    window.Run();
    world.Sound.Close();
}

static int Explain(TextWriter console, int code)
{
    console.WriteLine(Options.Usage);
    GameWindow.Tell(Title, Options.Usage);
    return code;
}

/// <param name="details">For the log alone.</param>
static int Fail(string words, string details = "")
{
    Log.Error($"{words}\n{details}".Trim());
    GameWindow.Tell(Title, words);
    return 1;
}
