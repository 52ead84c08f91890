using System.Collections.Concurrent;
using System.Globalization;
using Quorvin.Match;
using Quorvin.Model;
using Quorvin.LocalServer;
using School = Quorvin.LocalServer.School;

namespace Quorvin.Workbench.Baseball;

/// How often the teams of a player would beat a school.
sealed class Chances
{
    readonly Exhibition exhibition = new();
    readonly ConcurrentBag<MatchReplay> idle = []; // each takes a while to warm up

    /// <param name="teams">What `economy.py --team` writes: line-up, bench and crests. A member's skills follow her level or role.</param>
    public static int Print(int rival, int matches, string[] teams)
    {
        var chances = new Chances();
        int place = Array.FindIndex(chances.exhibition.Schools, school => school.id == rival);
        double sum = 0;
        int count = 0;
        foreach (string line in teams)
        {
            var team = chances.Team(line.Split(';'));
            double share = chances.Wins(team, place, matches);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{team.teamGradeScore} {share:0.00}"));
            (sum, count) = (sum + share, count + 1);
        }
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"average {sum / count:0.00}"));
        return 0;
    }

    MatchDetailOrder Team(string[] parts)
    {
        using var rules = exhibition.Content.Rules.Consult();
        var order = Orders.Of(exhibition.Content, new School { lineup = parts[0], bench = parts[1] }, firstId: 1);
        string[][] members = [.. $"{parts[0]} {parts[1]}".Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(member => member.Split(':'))];
        foreach (var (member, learned) in order.characters.Zip(members, (member, words) => (member, Numbers(words.Skip(3)))))
            member.skills = [.. member.skills, .. learned.Select(id => new Skill { skillId = id, active = true })];
        foreach (var crest in Numbers(parts[2].Split(' ', StringSplitOptions.RemoveEmptyEntries)).Select(id => Manager.Master.Emblem.Get(id))
            .OfType<Model.Master.Emblem>())
            order.emblems.Add(new(crest) { settingRank = crest.rank });
        order.teamGradeScore = order.CalculateTeamGradePoint();
        return order;
    }

    static IEnumerable<int> Numbers(IEnumerable<string> words) => words.Select(word => int.Parse(word, CultureInfo.InvariantCulture));

    double Wins(MatchDetailOrder team, int rival, int matches)
    {
        int won = 0;
        Parallel.For(1, matches + 1, seed =>
        {
            if (!idle.TryTake(out var replay)) replay = exhibition.Replay();
            var report = replay.Play(GameJson.Write(exhibition.Start(seed, team, rival)), null);
            if (report.PlayerScore > report.RivalScore) Interlocked.Increment(ref won);
            idle.Add(replay);
        });
        return (double)won / matches;
    }
}
