namespace Quorvin.LocalServer;

/// A new school on a server of its own.
public abstract class SchoolFixture : ServerFixture
{
    private protected Visitor player;

    protected SchoolFixture() => player = Enter();

    public override void Dispose()
    {
        player.Dispose();
        base.Dispose();
    }

    /// <param name="members">Take the place of those of the same name; an object or its JSON.</param>
    private protected void Change(string record, object members) => Change((record, members));

    /// Changes what the server has kept, and starts it anew.
    private protected void Change(params (string Record, object Members)[] changes)
    {
        string identifier = player.Identifier;
        player.Dispose();
        host.Dispose();
        foreach (var (record, members) in changes) SchoolFile.Change(folder, record, members as string ?? System.Text.Json.JsonSerializer.Serialize(members));
        host = Start();
        player = LogIn(identifier);
    }

    /// What the club celebrates at home.
    private protected string Triumph => player.Send("GET", "/mypage").Body["mypage"]!["triumph"] is { } triumph ? $"{triumph["kind"]} {triumph["number"]}" : "";

    private protected void Pass(double days) => clock.Start += TimeSpan.FromDays(days);
}
