using System.Diagnostics;
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// A month of the tournament as the server plays it.
public sealed class CompetitionServerTests : SchoolFixture
{
    JsonNode Get(string path, object? body = null) => player.Send("GET", path, body).Body;

    void At(int day, int hour)
    {
        clock.Start = new(2027, 3, day, hour, 30, 0, clock.Start.Offset);
        player.Login();
    }

    [Fact]
    public void Explore()
    {
        Change("user", new { youthRank = 20, act = 9000, actMax = 9000 });
        At(2, 9);
        var watch = Stopwatch.StartNew();
        Console.WriteLine(Get("/competitions"));
        Console.WriteLine(player.Send("POST", "/competitions/3/entry", new { localId = 1 }).Text);
        Console.WriteLine($"{watch.ElapsedMilliseconds} ms");
        foreach (int day in new[] { 2, 8, 10, 18, 19, 20, 23, 27 })
        {
            At(day, 20);
            watch.Restart();
            var region = Get("/competitions/3/rankings", new { rankingType = 1, detailId = 1 });
            Console.WriteLine($"{day}: {watch.ElapsedMilliseconds} ms: " + string.Join(" ", region["topUsers"]!.AsArray().Select(u => $"{u!["point"]}")));
            Console.WriteLine("   area " + string.Join(" ", Get("/competitions/3/rankings", new { rankingType = 2, detailId = 1 })["topUsers"]!.AsArray().Select(u => $"{u!["point"]}")));
            Console.WriteLine("   country " + string.Join(" ", Get("/competitions/3/rankings", new { rankingType = 3, detailId = 0 })["topUsers"]!.AsArray().Select(u => $"{u!["point"]}")));
            for (int i = 0; i < 5; i++)
            {
                watch.Restart();
                var offer = Get("/competitions/3/matches", new { isNationalChallenge = false });
                long a = watch.ElapsedMilliseconds;
                var first = offer["matches"]!.AsArray()[i % 2 * 3]!;
                player.Send("PATCH", "/competitions/3/matches", new { opponentUserId = first["userId"]!.GetValue<ulong>() });
                var start = player.Send("POST", $"/competitions/3/matches/{first["userId"]}/playball", new { competition_challenge_tag_ids = Array.Empty<int>() });
                long b = watch.ElapsedMilliseconds;
                var end = player.Send("POST", "/match/gameset", new { operationHistory = "" });
                Console.WriteLine($"   {a} {b} {watch.ElapsedMilliseconds} {start.Code} {first["winPoint"]} {first["order"]!["teamGradeScore"]} {end.Body["competitionResult"]?.ToJsonString() ?? end.Text} {end.Body["result"]?["matchTimesRewards"]?.ToJsonString()}");
            }
        }
        Console.WriteLine(Get("/competitions/3"));
        At(28, 9);
        Console.WriteLine(Get("/competitions"));
        Console.WriteLine(player.Send("POST", "/competitions/3/rewards/result").Text);
        Console.WriteLine(Get("/gifts"));
        Console.WriteLine(Get("/competition/champions").ToJsonString());
        Console.WriteLine(Get("/competitions/3/matches/visitor_histories").ToJsonString());
    }
}
