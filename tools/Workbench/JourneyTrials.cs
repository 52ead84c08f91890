/*
 * Founds a school on a local server in a temporary folder, overwrites its records with
 * Traveler.School, and reports how its journeys end. Print closes the server before it writes the
 * records, then opens a second one on the same folder, which starts from them. Two Travelers, one
 * without orders and one with those of the bench, get half of the count each, and Travel prints
 * the averages of one of them.
 */
using System.Globalization;
using System.Text.Json;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// Simulates the journeys of a school with rank 26.
static class JourneyTrials
{
    public static int Print(int count)
    {
        _ = new TestHost(); // the requests need its clock
        string folder = Directory.CreateTempSubdirectory("quorvin-journeys").FullName;
        // The servers and the visitor are disposed when the try block is left, before the finally
        // block deletes their folder.
        try
        {
            using var host = Open(folder);
            string identifier = host.Server.FoundReadySchool();
            host.Dispose();
            foreach (var (record, members) in Traveler.School) SchoolFile.Change(folder, record, JsonSerializer.Serialize(members));
            using var again = Open(folder);
            using var player = new Visitor(again.Address) { Identifier = identifier };
            player.Login();
            foreach (var (orders, who) in new[] { ("", "Without any orders"), (Exhibition.LeftToBench, "With those of the bench") })
            {
                Console.Write($"{who}, ");
                Travel(new((method, path, body) => player.Send(method, path, body).Text, Environment.TickCount) { Orders = orders }, count / 2);
            }
        }
        finally { Directory.Delete(folder, true); }
        return 0;
    }

    static WebHost Open(string folder) => WebHost.Start(new(folder));

    static void Travel(Traveler traveler, int count)
    {
        var endings = new SortedDictionary<int, int>();
        double matches = 0, companions = 0, points = 0, grade = 0;
        for (int n = 0; n < count; n++)
        {
            traveler.Depart();
            var (ending, result, last) = traveler.Travel();
            endings[ending] = endings.GetValueOrDefault(ending) + 1;
            matches += traveler.Matches;
            // Without an ending there is no result to read, so such a journey adds to the matches
            // but not to the sums below.
            if (ending == 0) continue;
            companions += last["orderCharacters"]!.AsArray().Count;
            points += (int)last["resource"]!["point"]!;
            grade += (int)result!["gradeScore"]!;
        }
        // Companions, points and grade are averaged over this number: 20 journeys with 5 under
        // ending 0 give 15.
        int arrived = count - endings.GetValueOrDefault(0);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"""
            {100.0 * arrived / count:0} % arrive, after {matches / count:0.0} matches
            with {companions / arrived:0.0} companions, {points / arrived:0} points left, and a grade of {grade / arrived:0}
            won by map: {string.Join(", ", traveler.Record.Select(map => $"{map.Key} {100.0 * map.Value.Won / map.Value.Played:0} % at {map.Value.Share / map.Value.Played:0.00} of their strength"))}
            endings: {string.Join(", ", endings.Select(ending => $"{(ending.Key == 0 ? "none" : $"{ending.Key}")} {ending.Value}"))}
            """));
    }
}
