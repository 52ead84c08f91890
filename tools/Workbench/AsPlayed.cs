using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quorvin.Workbench;

/// Simulations play many matches at once, so this program's runtime settings differ from
/// those of the game. Measurements, however, need the game's settings.
static class AsPlayed
{
    /// Checks a setting that only the game has, because the garbage collector may have been chosen from outside.
    public static bool IsOn => AppContext.TryGetSwitch("Switch.System.Reflection.ForceInterpretedInvoke", out bool isOn) && isOn;

    /// Runs this program again with the game's settings.
    public static int Run(params string[] args)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Quorvin.Workbench.dll"),
            settings = Path.Combine(AppContext.BaseDirectory, "Quorvin.runtimeconfig.json");
        string runtime = Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "..", "..", "..", "dotnet");
        using var run = Process.Start(new ProcessStartInfo(runtime, ["exec", "--runtimeconfig", settings, program, .. args]))!;
        run.WaitForExit();
        return run.ExitCode;
    }
}
