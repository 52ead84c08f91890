using System.Globalization;
using Quorvin.Engine;

LogFile.Open();
AppDomain.CurrentDomain.UnhandledException += (_, e) => Log.Error($"{e.ExceptionObject}");
var world = new World();
try
{
    using var window = new GameWindow("Quorvin", world);
    if (args is ["--seconds", var seconds])     // for a trial run that ends by itself
        window.FrameDone += () => { if (world.RealTime > double.Parse(seconds, CultureInfo.InvariantCulture)) window.Close(); };
    window.Run();
    return 0;
}
catch (NoScreenException e)
{
    Log.Error(e.Message);
    return 1;
}
