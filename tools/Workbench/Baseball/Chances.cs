/*
 * Plays a number of matches between each given team and one school, and prints the share won and
 * the average lead, for each team and for all together. Print turns each line of text into an
 * order, picks the school's usual or trained team as the rival, and lets Leads play the matches in
 * parallel on replays that are kept for reuse.
 */
using System.Collections.Concurrent;
using System.Globalization;
using Quorvin.Match;
using Quorvin.Model;
using Quorvin.LocalServer;
using School = Quorvin.LocalServer.School;

namespace Quorvin.Workbench.Baseball;

/// How often a player's teams would beat a school, and by how many runs.
sealed class Chances
{
    readonly Exhibition exhibition = new();
    readonly ConcurrentBag<MatchReplay> idle = []; // each one takes a while to warm up

    /// <param name="teams">The output of `economy.py --team`: line-up, bench and crests. A member's skills depend on her level or role.</param>
    /// <param name="share">The school's strength is at least this fraction of the player's team.</param>
    public static int Print(int rival, int matches, double share, string[] teams)
    {
        var chances = new Chances();
        var school = Array.Find(chances.exhibition.Schools, school => school.id == rival)!;
        var first = Orders.Of(chances.exhibition.Content, school);
        var all = new List<int>();
        foreach (string line in teams)
        {
            var team = chances.Team(line.Split(';'));
            // With a share of 0.9, a team of 50000 asks for a rival of 45000. The school keeps its
            // usual team if that is strong enough, or if there is no trained one.
            int strength = (int)(share * team.teamGradeScore);
            int[] leads = chances.Leads(team, strength > first.teamGradeScore ? chances.Trained(school, strength) ?? first : first, matches);
            Tell($"{team.teamGradeScore}", leads);
            all.AddRange(leads);
        }
        Tell("average", all);
        return 0;
    }

    /// <summary>
    /// A draw counts as not won: leads of 3, 0, -1 and 2 print as 0.50 +1.0. At least one lead is
    /// needed, since Average throws on an empty list.
    /// </summary>
    static void Tell(string team, IReadOnlyCollection<int> leads) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
        $"{team} {leads.Count(lead => lead > 0) / (double)leads.Count:0.00} {leads.Average():+0.0;-0.0}"));

    MatchDetailOrder? Trained(School school, int strength)
    {
        using var rules = exhibition.Content.Rules.Consult();
        return Fixtures.TrainedTeam(exhibition.Content, school, strength);
    }

    MatchDetailOrder Team(string[] parts)
    {
        using var rules = exhibition.Content.Rules.Consult();
        var order = Orders.Of(exhibition.Content, new School { lineup = parts[0], bench = parts[1] }, firstId: 1);
        // The words are matched to the characters by position, line-up before bench. From the
        // fourth word on they are skill ids.
        string[][] members = [.. $"{parts[0]} {parts[1]}".Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(member => member.Split(':'))];
        foreach (var (member, learned) in order.characters.Zip(members, (member, words) => (member, Numbers(words.Skip(3)))))
            member.skills = [.. member.skills, .. learned.Select(id => new Skill { skillId = id, active = true })];
        foreach (var crest in Numbers(parts[2].Split(' ', StringSplitOptions.RemoveEmptyEntries)).Select(id => Manager.Master.Emblem.Get(id))
            .OfType<Model.Master.Emblem>())
            order.emblems.Add(new(crest) { settingRank = crest.rank });
        // Comes last, when skills and crests are already in the order.
        order.teamGradeScore = order.CalculateTeamGradePoint();
        return order;
    }

    static IEnumerable<int> Numbers(IEnumerable<string> words) => words.Select(word => int.Parse(word, CultureInfo.InvariantCulture));

    int[] Leads(MatchDetailOrder team, MatchDetailOrder rival, int matches)
    {
        var leads = new int[matches];
        Parallel.For(0, matches, match =>
        {
            if (!idle.TryTake(out var replay)) replay = exhibition.Replay();
            // The seeds run from 1 to the number of matches for each team, so the teams are
            // compared on equal seeds. Each match writes only its own slot, so the array needs no
            // lock.
            var report = replay.Play(GameJson.Write(exhibition.Start(match + 1, team, rival)), null);
            leads[match] = report.PlayerScore - report.RivalScore;
            idle.Add(replay);
        });
        return leads;
    }
}
