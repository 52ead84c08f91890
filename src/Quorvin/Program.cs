using System.Runtime.InteropServices;
using Quorvin;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;

const string Title = "Quorvin";

if (args.Contains("--help") || args.Contains("-h"))
{
    Console.WriteLine(Options.Usage);
    GameWindow.Tell(Title, Options.Usage);
    return 0;
}
if (Options.Parse(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    GameWindow.Tell(Title, Options.Usage);
    return 2;
}
SystemHeap.Limit();
// The system's own takes the place of a temporary folder that is gone.
if (!Directory.Exists(Path.GetTempPath())) Environment.SetEnvironmentVariable("TMPDIR", null);
try
{
    if (options.Data != null) DataFolder.Root = options.Data;
    if (options.ThrowAway) DataFolder.Root = Directory.CreateTempSubdirectory("quorvin-").FullName;
}
catch (Exception e) when (e is IOException or UnauthorizedAccessException)
{
    string words = $"There is no folder for the player's data: {e.Message}";
    Console.Error.WriteLine(words);
    GameWindow.Tell(Title, words);
    return 1;
}
LogFile.Open();
AppDomain.CurrentDomain.UnhandledException += (_, e) => Log.Error($"{e.ExceptionObject}");
AppDomain.CurrentDomain.ProcessExit += (_, _) => Log.Write(LogLevel.Info, "The program ends");      // without this line it has crashed
var server = Task.Run(() => WebHost.Start(new(DataFolder.Of("server"))));
try
{
    var world = new World(Random.Shared.Next());
    TimeManager.Clock = TimeProvider.System;
    var ready = HeadStart.Begin($"Scene/{LocalGame.FirstScreen}");
    using var window = new GameWindow(Title, world);
    // The player's session ends.
    using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal =>
    {
        signal.Cancel = true;
        window.Close();
    });
    ready.Wait();
    world.Sound.OpenLoudspeakers();
    using var host = server.GetAwaiter().GetResult();
    host.Server.WarmUp();
    if (options.Ready) LocalGame.StartReady(host);
    else LocalGame.Start(host);
    // For those who follow what happens: Info, Warning or Error.
    if (Enum.TryParse(Environment.GetEnvironmentVariable("QUORVIN_LOG"), out LogLevel least)) Log.Least = least;
    window.FrameDone += () => { if (world.RealTime > options.Seconds) window.Close(); };
    window.Run();
    world.Sound.Close();
    return 0;
}
catch (NoScreenException e)
{
    Log.Error(e.Message);
    GameWindow.Tell(Title, e.Message);
    return 1;
}
// As when it was started inside its archive, which hands out the program alone.
catch (Exception e) when (e is DllNotFoundException or FileNotFoundException or DirectoryNotFoundException)
{
    const string Words = """
        ゲームのファイルが足りません。アーカイブをすべて展開してから、その中で起動してください。
        Some of the game's files are missing. Unpack the whole archive, then start the game from there.
        """;
    Log.Error($"{Words}\n{e.Message}");
    GameWindow.Tell(Title, Words);
    return 1;
}
finally
{
    Task.WaitAny(server); // it may still be writing its first file
    if (options.ThrowAway) DataFolder.Delete();
}
