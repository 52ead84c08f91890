/*
 * Plays whole journeys through the adventure requests, which go out by the function ask, and takes
 * the player's decisions. Depart starts a journey and picks the first companions. Travel then
 * loops: it reads the state, moves on if the current square is done, and otherwise lets Finish act
 * on it. Choose, Answer and Next decide about girls, event answers and the way, with rules read
 * from the shared Content. Matches counts one journey, while Record adds up those of the whole
 * object.
 */
using System.Text.Json.Nodes;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// Plays journeys with reasonable decisions, and random ones where the choice doesn't matter.
sealed class Traveler(Func<string, string, object?, string> ask, int seed)
{
    /// <summary>
    /// Slowest counts steps, and moving to a square and acting on it are two of them. Home, Open
    /// and Onward are rows to aim for. NoEnding is subtracted from a content id to get the ending,
    /// and Kept is the number of points held back for one choice.
    /// </summary>
    const int Slowest = 100, NoEnding = 400, Home = 2, Open = 3, Onward = 4, LastColumn = 5, Kept = 3;

    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    readonly Random lot = new(seed);

    /// The row of the ending that she prefers; 0 for any.
    public int Row { get; set; }

    /// The map from which she returns home.
    public int LastMap { get; set; } = 3;

    /// The number of companions that is enough for her.
    public int Enough { get; set; } = int.MaxValue;

    /// A girl whom she invites whenever possible.
    public int Friend { get; set; }

    /// Her orders in every match. Null gives none.
    public string Orders { get; set; } = Exhibition.LeftToBench;

    /// <summary>
    /// Travel sets it back to 0, so it must be read before the next journey.
    /// </summary>
    public int Matches { get; private set; }

    /// The results of her matches by map, with the company's strength relative to the opponents.
    public SortedDictionary<int, (int Won, int Played, double Share)> Record { get; } = [];

    /// <summary>
    /// Unlike Do, it doesn't look for an error in the answer.
    /// </summary>
    JsonNode Ask(string method, string path, object? body = null) => JsonNode.Parse(ask(method, path, body))!;

    public JsonNode Detail => Ask("GET", "/adventures/1");

    public JsonNode Do(string path, object? body = null)
    {
        string answer = ask("POST", $"/adventures/{path}", body);
        // The parser rejects empty text, so an empty answer is read as an empty object.
        var read = JsonNode.Parse(answer == "" ? "{}" : answer)!;
        return read["error"] == null ? read : throw new InvalidOperationException($"{path}: {answer}");
    }

    public void Depart(params int[] tools)
    {
        var start = Do("1/support_items", new { itemAdventureSupportIds = tools });
        // Both carry over from one offer to the next: the points spent on a girl are missing for
        // the later ones, and she can't be chosen twice.
        var (points, taken) = ((int)start["resource"]!["point"]!, new List<ulong>());
        var offers = start["firstScouts"]!.AsArray();
        // The earlier the offer, the more must be left for the others: with three offers the
        // chosen girls must leave 9, 6 and 3 points.
        Do("scouts",
            new { scouts = offers.Select((offer, n) => Choose(offer!["adventureSquareContentIds"]!, ref points, taken, Kept * (offers.Count - n))).ToArray() });
    }

    /// Her friend, or else the strongest girl who leaves enough points.
    object Choose(JsonNode slips, ref int points, List<ulong> taken, int kept)
    {
        // A ref parameter can't be used inside the query, hence the copy.
        int left = points;
        var girls = GameJson.Read<PlayerCharacter>(ask("GET", "/characters", null))!.characters!;
        using var rules = Content.Rules.Consult();
        // The query runs at FirstOrDefault, while the rules are still held. A friend comes first
        // and may cost all the points that are left; the others must leave the amount kept.
        var found = from slip in slips.AsArray().Select(id => (int)id!)
                    let policy = new AdventureScoutPolicyContent(Master.AdventureSquareContent.Get(slip))
                    from girl in girls
                    let price = Master.AdventureScoutRequirePoint.GetRequirePoint(girl)
                    let isFriend = girl.CharacterProfileId == Friend
                    where taken.Count < Enough && !taken.Contains(girl.id) && policy.Fits(girl) && price <= (isFriend ? left : left - kept)
                    orderby isFriend descending, girl.level descending, girl.Rarity descending
                    select (slip, girl.id, price);
        // An empty result gives the default tuple, whose id is 0; the request then carries zeros
        // instead of a girl.
        if (found.FirstOrDefault() is not { id: not 0 } best) return new { adventureSquareContentId = 0, userCharacterId = 0UL };
        points -= best.price;
        taken.Add(best.id);
        return new { adventureSquareContentId = best.slip, userCharacterId = best.id };
    }

    /// Continues until the journey is over, and returns the ending, if any.
    public (int Ending, JsonNode? Result, JsonNode Last) Travel()
    {
        Matches = 0;
        var before = Detail;
        for (int step = 0; step < Slowest; step++)
        {
            var detail = Detail;
            // Back at the choice of tools, the journey is over without an ending. The detail of
            // the step before is returned, the last one read while it ran.
            if ((string)detail["state"]! == "support_item") return (0, null, before);
            before = detail;
            // There is no such square when the current one is finished, or when none has been
            // entered yet.
            if (Waiting(detail) is not { } square)
            {
                Do($"squares/{Next(detail)}/move");
                continue;
            }
            // The detail was read before the clearing request, so it shows the points and
            // companions at arrival.
            if (Finish(detail, square) is { ending: not 0 } end) return (end.ending, end.result, detail);
        }
        throw new InvalidOperationException("The journey never ends.");
    }

    /// Whether the current square still needs an action.
    public static JsonNode? Waiting(JsonNode detail) =>
        detail["squares"]!.AsArray()
            .FirstOrDefault(square => (int)square!["adventureSquareId"]! == (int)detail["currentAdventureSquareId"]! && !(bool)square["isFinished"]!);

    /// Does what the square requires.
    public (int ending, JsonNode? result) Finish(JsonNode detail, JsonNode square)
    {
        // An event and an ending use the first id; a scout square offers them all to choose from.
        var content = square["adventureSquareContentIds"]!;
        switch ((string)square["category"]!)
        {
            case "Event": Do("squares/event", new { adventureSquareEventChoiceId = Answer((int)content[0]!, detail["resource"]!) }); break;
            case "Reward": Do("squares/reward"); break;
            case "Scout":
                int points = (int)detail["resource"]!["point"]!;
                Do("squares/scout",
                    Choose(content, ref points, [.. detail["orderCharacters"]!.AsArray().Select(girl => (ulong)girl!["userCharacterId"]!)], Kept));
                break;
            case "Match": Play(); break;
            // Content 403 is ending 3.
            case "Clear": return ((int)content[0]! - NoEnding, Do("squares/clear")["ending"]);
        }
        // Ending 0 tells Travel to go on. It reads the state again and acts once more if the
        // square still isn't finished.
        return default;
    }

    /// Only spirits are worth paying for.
    static int Answer(int story, JsonNode resource)
    {
        using var rules = Content.Rules.Consult();
        var answers = Master.AdventureSquareEventChoice.Where(answer => answer.adventureSquareContentId == story && answer.choice > 0).ToList();
        // An affordable answer whose whole reward is a single entry of trust points; a second
        // reward beside it rules it out.
        var cheers = answers.Find(answer => answer.requirePoint <= (int)resource["point"]!
            && Master.AdventureRewardSet.GetSets(answer.adventureRewardSetGroupId) is [{ Rewards: [{ resourceType: "Adventure::TrustPoint" }] }]);
        // With the spirits at their limit, or without such an answer, the first free one is taken.
        // First throws if the story has none.
        return ((int)resource["trustPoint"]! < Journey.MostSpirits ? cheers : null)?.id ?? answers.First(answer => answer.requirePoint == 0).id;
    }

    /// The next square on the way to the preferred ending.
    public int Next(JsonNode detail)
    {
        int here = (int)detail["currentAdventureSquareId"]!;
        // At 0 no square has been entered, and the squares of the first column are the ways in.
        int[] next = here == 0 ? [.. detail["squares"]!.AsArray().Select(square => (int)square!["adventureSquareId"]!).Where(id => Column(id) == 1)]
            : Ways(here);
        // The random order decides when the row is 0, and also between squares equally near to the
        // row, since MinBy keeps the first.
        lot.Shuffle(next);
        // The digits of a square's id are map, column and row: 243 is map 2, column 4, row 3. Map
        // 3 is tested first, so there Row decides, whatever LastMap says.
        int map = next[0] / 100;
        int row = map == 3 ? Row : map == LastMap ? Home : Column(next[0]) == LastColumn ? Onward : Open;
        return row == 0 ? next[0] : next.MinBy(id => Math.Abs(id % 10 - row));
    }

    static int Column(int square) => square / 10 % 10;

    public static int[] Ways(int square)
    {
        using var rules = Content.Rules.Consult();
        // Copied into an array before the rules are released.
        return [.. Master.AdventureSquareRoute.GetDestinationListBySquareId(square)];
    }

    public JsonNode Play()
    {
        Matches++;
        int map = (int)Detail["currentAdventureSquareId"]! / 100;
        Ask("GET", "/adventures/squares/enemy_order");
        var start = Do("squares/match");
        var end = Ask("POST", "/match/gameset", new { operationHistory = Orders });
        var (won, played, share) = Record.GetValueOrDefault(map);
        // A missing result or flag counts as not won.
        bool hasWon = (bool?)end["result"]?["isClearWinCondition"] == true;
        double first = Strength("batFirstTeam"), last = Strength("fieldFirstTeam");
        // The school's strength divided by that of the opponents: 11000 against 10000 adds 1.1.
        // This is a sum, so a reader must divide it by Played.
        Record[map] = (won + (hasWon ? 1 : 0), played + 1, share + ((bool)start["batFirst"]! ? first / last : last / first));
        return end;

        double Strength(string side) => (double)start[side]!["order"]!["teamGradeScore"]!;
    }

    /// A school of rank 26. The first nine girls play, in the order of their positions; the others are weaker.
    public static (string Record, object Members)[] School
    {
        get
        {
            // The place in this list sets id and level: the first nine get the ids 101 to 109,
            // which the order below refers to, and level 45; the next five get level 25 and the
            // last ten level 5.
            int[] cards = [1150023, 1030023, 1180023, 1210023, 1060023, 1110023, 1090023, 1080023, 1140012, 1450023, 1010023, 1550023, 1250012, 1390012,
                1030012, 1060012, 1080012, 1090012, 1100012, 1200012, 1240012, 1270012, 1290012, 1300012];
            return [("user", new { youthRank = 26 }),
                .. cards.Select((card, n) =>
                    ($"card/{101 + n:D10}", (object)new { id = 101 + n, characterId = card, level = n < 9 ? 45 : n < 14 ? 25 : 5, condition = 3 })),
                ("order", new { captainId = 101, characters = Enumerable.Range(1, 9)
                    .Select(n => new { id = 100 + n, battingOrder = n, position = n, pitcherTurn = n == 1 ? 7 : 0 }) })];
        }
    }
}
