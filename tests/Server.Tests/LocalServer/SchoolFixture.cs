namespace Quorvin.LocalServer;

/// A new school with its own server.
public abstract class SchoolFixture : ServerFixture
{
    const int UR = 4;

    private protected static readonly (int Card, int Kind)[] Champions =
        [(1, 1010024), (2, 1020023), (3, 1030024), (4, 1040023), (5, 1050012), (6, 1060024), (7, 1070023), (8, 1080024), (9, 1090024), (10, 1100012)];

    private protected Visitor player;

    protected SchoolFixture() => player = Enter();

    public override void Dispose()
    {
        player.Dispose();
        base.Dispose();
    }

    /// <param name="members">The new values of these members, as an object or its JSON.</param>
    private protected void Change(string record, object members) => Change((record, members));

    /// Changes the server's stored data and restarts it.
    private protected void Change(params (string Record, object Members)[] changes)
    {
        string identifier = player.Identifier;
        player.Dispose();
        host.Dispose();
        foreach (var (record, members) in changes) SchoolFile.Change(folder, record, members as string ?? System.Text.Json.JsonSerializer.Serialize(members));
        host = Start();
        player = LogIn(identifier);
    }

    /// The changes that let a new school's team win most of its matches.
    private protected static IEnumerable<(string, object)> Strengthened =>
        Champions.Select(girl => ($"card/{girl.Card:D10}", (object)new { characterId = girl.Kind, level = girl.Kind % 10 == UR ? 80 : 50 }));

    /// The win that the club celebrates on the home screen.
    private protected string Triumph => player.Send("GET", "/mypage").Body["mypage"]!["triumph"] is { } triumph ? $"{triumph["kind"]} {triumph["number"]}" : "";

    private protected void Pass(double days) => clock.Start += TimeSpan.FromDays(days);
}
