/*
 * Plays journeys against the server by its own routes, for tests that need a school on its way or
 * at an ending. Depart chooses the tools and the first girls; Travel then reads the journey's
 * state again and again, and either deals with the square the school stands on or moves to the
 * next one. Choose picks girls for both of them. The server holds the state of the journey, and
 * here there is just the random source, so the order of requests decides what happens.
 */
using Quorvin.Model;
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// Takes a school through journeys as the game would, and decides everything by lot.
sealed class Traveller(Visitor player, int seed)
{
    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    /// <summary>
    /// With the same seed and the same answers from the server, a journey takes the same way again.
    /// </summary>
    readonly Random lot = new(seed);

    public JsonNode Detail => Get("/adventures/1");

    JsonNode Get(string path) => player.Send("GET", path).Body;

    public JsonNode Do(string path, object? body = null)
    {
        // Fails the test at once and names the route, so Do is for requests that must succeed.
        // Code is for those whose refusal is to be examined.
        var answer = player.Send("POST", $"/adventures/{path}", body);
        Assert.True(answer.Code == 0, $"{path}: {answer.Text}");
        return JsonNode.Parse(answer.Text)!;
    }

    public int Code(string path, object? body = null) => player.Send("POST", $"/adventures/{path}", body).Code;

    public void Depart(params int[] tools)
    {
        var start = Do("1/support_items", new { itemAdventureSupportIds = tools });
        // Passed on from offer to offer, so that a later choice sees fewer points and can't take
        // the same girl again.
        var (points, taken) = ((int)start["resource"]!["point"]!, new List<ulong>());
        Do("scouts", new { scouts = start["firstScouts"]!.AsArray().Select(offer => Choose(offer!["adventureSquareContentIds"]!, ref points, taken)).ToArray() });
    }

    /// Whoever fits and is best for the points.
    object Choose(JsonNode slips, ref int points, List<ulong> taken)
    {
        // A copy, because a query can't use a ref parameter.
        int left = points;
        var girls = GameJson.Read<PlayerCharacter>(player.Send("GET", "/characters").Text)!.characters!;
        using var rules = Content.Rules.Consult();
        // A girl may cost half of the points plus one, which keeps some for later offers: with 10
        // points left, at most 6.
        var found = from slip in slips.AsArray().Select(id => (int)id!)
                    let policy = new AdventureScoutPolicyContent(Master.AdventureSquareContent.Get(slip))
                    from girl in girls
                    let price = Master.AdventureScoutRequirePoint.GetRequirePoint(girl)
                    where !taken.Contains(girl.id) && policy.Fits(girl) && price <= left / 2 + 1
                    orderby girl.Rarity descending, girl.level descending
                    select (slip, girl.id, price);
        // When nobody fits, the offer is answered with zeros, and points and taken stay as they
        // are.
        if (found.FirstOrDefault() is not { id: not 0 } best) return new { adventureSquareContentId = 0, userCharacterId = 0UL };
        points -= best.price;
        taken.Add(best.id);
        return new { adventureSquareContentId = best.slip, userCharacterId = best.id };
    }

    /// Goes on until the journey is over, and says how.
    public (int Ending, JsonNode? Result) Travel(bool home = false)
    {
        while (true)
        {
            var detail = Detail;
            // The school is waiting for a new departure, so the journey is over without an ending.
            if ((string)detail["state"]! == "support_item") return (0, null);
            var squares = detail["squares"]!.AsArray();
            int here = (int)detail["currentAdventureSquareId"]!;
            var square = squares.FirstOrDefault(other => (int)other!["adventureSquareId"]! == here);
            if (square != null && !(bool)square["isFinished"]!)
            {
                var content = square["adventureSquareContentIds"]!;
                switch ((string)square["category"]!)
                {
                    // An event's choices are numbered from ten times its id: content 12 has 120,
                    // 121 and 122.
                    case "Event": Do("squares/event", new { adventureSquareEventChoiceId = (int)content[0]! * 10 + lot.Next(3) }); break;
                    case "Reward": Do("squares/reward"); break;
                    case "Scout":
                        int points = (int)detail["resource"]!["point"]!;
                        Do("squares/scout", Choose(content, ref points, [.. detail["orderCharacters"]!.AsArray().Select(girl => (ulong)girl!["userCharacterId"]!)]));
                        break;
                    case "Match": Play(); break;
                    case "Clear":
                        // 400 means that the journey goes on after this square, while 403 would be
                        // ending 3.
                        int ending = (int)content[0]! - 400;
                        var result = Do("squares/clear");
                        if (ending != 0) return (ending, result["ending"]);
                        break;
                }
                continue;
            }
            // Square 0 is the start, before the first move. The tens digit of an id is its column,
            // so from there the squares of column 1 are open.
            int[] next = [.. here == 0 ? squares.Select(other => (int)other!["adventureSquareId"]!).Where(id => id / 10 % 10 == 1) : Ways(here)];
            bool last = next[0] / 10 % 10 == 5;
            // In front of column 5 the way isn't left to chance if the ids are below 300: home
            // takes the lowest, otherwise the highest.
            Do($"squares/{(last && next[0] < 300 ? home ? next.Min() : next.Max() : next[lot.Next(next.Length)])}/move");
        }
    }

    public static int[] Ways(int square)
    {
        using var rules = Content.Rules.Consult();
        return Master.AdventureSquareRoute.GetDestinationListBySquareId(square);
    }

    public JsonNode Play()
    {
        // The answer isn't needed, but the game asks for the opponents before it starts the match.
        Get("/adventures/squares/enemy_order");
        Do("squares/match");
        return End();
    }

    public JsonNode End() => player.Send("POST", "/match/gameset", new { operationHistory = "" }).Body;
}
