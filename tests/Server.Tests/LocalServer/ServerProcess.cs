using System.Diagnostics;

namespace Quorvin.LocalServer;

/// Runs the server as a separate program.
sealed class ServerProcess : IDisposable
{
    readonly Process process;

    public ServerProcess(string folder)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Quorvin.LocalServer.dll");
        process = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", folder]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        process.BeginErrorReadLine();
        Address = process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The server did not start");
    }

    public string Address { get; }

    /// Like the system when it runs out of memory: at once and without a warning.
    public void Kill()
    {
        process.Kill();
        process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        process.Dispose();
    }
}
