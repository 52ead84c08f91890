using System.Diagnostics;

namespace Quorvin.LocalServer;

/// The server as a program of its own.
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

    /// As the system does it when memory runs out: at once and without a word.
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
