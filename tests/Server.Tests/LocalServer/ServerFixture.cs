/*
 * Starts a server on a temporary folder before each test and, at the end, stops it before the
 * folder is deleted, because it keeps files open there.
 */
namespace Quorvin.LocalServer;

/// A server with its own folder, whose clock is set by the tests.
public abstract class ServerFixture : IDisposable
{
    private protected readonly string folder = Directory.CreateTempSubdirectory("quorvin-server").FullName;
    private protected readonly GameClock clock = new TestHost().World.Clock;
    private protected WebHost host;

    protected ServerFixture() => host = Start();

    public virtual void Dispose()
    {
        host.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Folder and clock outlive a restart, so a new host continues the same game. The fixed seed
    /// makes chance repeatable.
    /// </summary>
    private protected virtual WebHost Start() => WebHost.Start(new(folder) { Clock = clock, Random = new(1) });

    private protected Visitor Enter() => new Visitor(host.Address).Enter();

    private protected Visitor LogIn(string identifier)
    {
        var player = new Visitor(host.Address) { Identifier = identifier };
        player.Login();
        return player;
    }
}
