using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// Journeys from the first slip to an ending, as the server keeps them.
public sealed class JourneyServerTests : SchoolFixture
{
    readonly Traveller travel;

    public JourneyServerTests()
    {
        // A school of rank 26 has better girls than a new one. The first nine play, in the order of their positions.
        int[] cards = [1150023, 1030023, 1180023, 1210023, 1060023, 1110023, 1090023, 1080023, 1140012, 1450023, 1010023, 1550023, 1250012, 1390012, 1030012, 1060012, 1080012, 1090012, 1100012, 1200012, 1240012, 1270012, 1290012, 1300012];
        Change([("user", new { youthRank = 26 }), .. cards.Select((card, n) => ($"card/{101 + n:D10}", (object)new { id = 101 + n, characterId = card, level = 45, condition = 3 })),
            ("order", new { captainId = 101, characters = Enumerable.Range(1, 9).Select(n => new { id = 100 + n, battingOrder = n, position = n, pitcherTurn = n == 1 ? 7 : 0 }) })]);
        travel = new(player, 1);
    }

    [Fact]
    public void Trial()
    {
        var endings = new Dictionary<int, int>();
        double grade = 0, points = 0; int count = 300, arrived = 0;
        Console.WriteLine(player.Send("GET", "/adventures/1").Text);
        for (int n = 0; n < count; n++)
        {
            travel.Depart();
            var (ending, result) = travel.Travel();
            endings[ending] = endings.GetValueOrDefault(ending) + 1;
            if (ending == 0) continue;
            arrived++;
            grade += (int)result!["gradeScore"]!; points += (int)result!["gainedShopPoint"]!;
        }
        Console.WriteLine($"{string.Join(" ", endings.OrderBy(e => e.Key))} grade {grade / arrived} points {points / arrived}");
    }
}
