using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quorvin.Workbench;

/// Trials play many matches at once, for which the runtime is set otherwise than for the game.
/// What is measured, though, shall be what players have.
static class AsPlayed
{
    /// Told by what only the game sets: which collector runs may have come from outside.
    public static bool IsOn => AppContext.TryGetSwitch("Switch.System.Reflection.ForceInterpretedInvoke", out bool isOn) && isOn;

    /// Runs this program once more, with the game's own settings.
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
