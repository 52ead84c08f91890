/*
 * Kills a server process at random moments while a player renames herself and plays matches, and
 * compares names and money with what was answered. KillSoon arms one kill at a time. The request
 * that runs into it fails in Send, which starts a new server on the same folder, logs in with the
 * same identifier and repeats the request. Then the next kill is armed, until four have been met.
 */
using System.Net.Sockets;
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

public sealed class KillTests : IDisposable
{
    const int Kills = 4, Matches = 8;

    readonly string folder = Directory.CreateTempSubdirectory("quorvin-kill").FullName;
    readonly TestHost game = new();
    readonly Random random = new();
    ServerProcess server;
    Visitor player;
    int version, kills;

    public KillTests()
    {
        server = new(folder);
        player = new Visitor(server.Address).Enter();
    }

    public void Dispose()
    {
        player.Dispose();
        server.Dispose();
        Directory.Delete(folder, true);
    }

    /// The game repeats requests without an answer. Everything that was answered before is kept, and nothing is paid twice.
    [Fact]
    public void A_server_killed_at_any_moment_loses_and_doubles_nothing()
    {
        KillSoon();
        var user = Send("GET", "/user")["user"]!;
        for (int match = 1; match <= Matches; match++)
        {
            Assert.Equal($"Kon {match}", (string?)Send("PATCH", "/user", new { user = new { userName = $"Kon {match}" } })["user"]!["fullName"]);
            Send("POST", "/orivelle_stairs/game_stages/1001101101/playball");
            var end = Send("POST", "/match/gameset", new { playerScore = 2, rivalScore = 1 });
            var (result, after) = (end["result"]!, end["user"]!);
            Assert.Equal($"Kon {match}", (string?)after["fullName"]);
            // The budget before the match plus its income must give the new total exactly: a lost
            // payment makes it too low, a doubled one too high.
            Assert.Equal((long)user["clubBudget"]! + (long)result["gainClubBudget"]! + Budget(result), (long)after["clubBudget"]!);
            Assert.Equal((long)user["pocketMoney"]! + 10, (long)after["pocketMoney"]!);
            user = Send("GET", "/user")["user"]!;
            Assert.Equal((long)after["clubBudget"]!, (long)user["clubBudget"]!);
        }
        Assert.True(kills > 1, "The server was hardly ever killed");
    }

    static long Budget(JsonNode result) => new[] { "dropRewards", "firstWinRewards", "yellRewards" }
        .SelectMany(list => result[list]!.AsArray()).Where(reward => (string?)reward!["giftableType"] == "PointResource::ClubBudget")
            .Sum(reward => (long)reward!["quantity"]!);

    JsonNode Send(string method, string path, object? body = null)
    {
        // Counted up once, outside the loop, so a repeated request carries the same version as the
        // first try.
        string sent = $"{++version}";
        while (true)
            try { return player.Send(method, path, body, sent).Body; }
            catch (Exception e) when (e is HttpRequestException or SocketException)
            {
                string identifier = player.Identifier;
                player.Dispose();
                server.Dispose();
                server = new(folder);
                player = new(server.Address) { Identifier = identifier };
                player.Login();
                // Armed only after the login, so that this kill can't hit the restart itself.
                if (++kills < Kills) KillSoon();
            }
    }

    void KillSoon()
    {
        // The local variable ties the task to this server, even if the field holds the next one by
        // then.
        var doomed = server;
        var moment = TimeSpan.FromMilliseconds(random.NextDouble() * 30);
        Task.Run(async () =>
        {
            await Task.Delay(moment);
            doomed.Kill();
        });
    }
}
