using System.Globalization;
using Quorvin.Model;

namespace Quorvin.Pack;

/// Results, stories and bonds of an event depend on its id, so each round has its own rows. The tables only contain those of the
/// first round; all later ones are copies with later dates.
static class EventRounds
{
    const string Bonuses = "master/RankingScoreBonus.csv";
    const int LastYear = 2040, Featured = 6, Bonus = 50; // per mille for each of them

    static readonly int Count = (int)(new DateTime(LastYear, 1, 1) - new DateTime(2024, 1, 1)).TotalDays / EventRound.Days + 1;

    /// The tables that columns refer to.
    static readonly Dictionary<string, string> References = new()
    {
        ["rankingId"] = "Ranking", ["rankingRankRewardSheetId"] = "RankingRankRewardSheet",
        ["teamContestId"] = "TeamContest", ["teamId"] = "TeamContestTeam", ["teamContestBattleId"] = "TeamContestBattle",
    };

    static readonly string[] Tables =
    [
        "Ranking", "RankingPointReward", "RankingRankRewardSheet", "RankingRankRewardContent", "RankingDropRewardGroup",
        "TeamContest", "TeamContestTeam", "TeamContestReward", "TeamContestBattle", "TeamContestBattleReward",
    ];

    /// The other files that the rows of a table depend on.
    public static IEnumerable<string> SourcesOf(string path) =>
        path == Bonuses ? ["master/Character.csv"] : Tables.Contains(NameOf(path)) ? References.Values.Distinct().Select(PathOf) : [];

    /// The table of one language, with the rows of all rounds.
    public static string Expand(SourceFiles sources, string path, string text) =>
        path == Bonuses ? text + string.Concat(FeaturedCards(sources)) : Tables.Contains(NameOf(path)) ? Repeated(sources, Csv.Parse(text)) : text;

    static string NameOf(string path) => Path.GetFileNameWithoutExtension(path);

    static string PathOf(string table) => $"master/{table}.csv";

    static string Repeated(SourceFiles sources, Csv table)
    {
        int[] steps = [.. table.Columns.Select(column => column == "id" ? table.Rows.Count : References.TryGetValue(column, out var other)
            ? Csv.Parse(sources.Text(PathOf(other))).Rows.Count : 0)];
        var lines = from round in Enumerable.Range(0, Count) from row in table.Rows
            select string.Join(',',
                row.Fields.Select((field, i) => steps[i] != 0 ? $"{Number(field) + round * steps[i]}" : Table.Quoted(Later(table.Columns[i], field, round))));
        return string.Join('\n', lines.Prepend(string.Join(',', table.Columns))) + "\n";
    }

    static string Later(string column, string field, int round)
    {
        if (!column.EndsWith("At", StringComparison.Ordinal) || field == "") return field;
        return long.TryParse(field, out long seconds) ? $"{seconds + round * EventRound.Days * TimeSpan.SecondsPerDay}"
            : DateTime.Parse(field, CultureInfo.InvariantCulture).AddDays(round * EventRound.Days)
                .ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
    }

    // Six girls with all their cards, and the next six in the next round.
    static IEnumerable<string> FeaturedCards(SourceFiles sources)
    {
        var cards = Csv.Parse(sources.Text("master/Character.csv"));
        int id = Array.IndexOf(cards.Columns, "id"), profile = Array.IndexOf(cards.Columns, "characterProfileId"), row = 0;
        int isOurs = Array.IndexOf(cards.Columns, "canBeMypageCharacter");
        var girls = cards.Rows.Where(card => card.Fields[isOurs] == "true").GroupBy(card => Number(card.Fields[profile]), card => card.Fields[id])
            .OrderBy(girl => girl.Key).ToArray();
        return from round in Enumerable.Range(0, Count) from place in Enumerable.Range(round * Featured, Featured) from card in girls[place % girls.Length]
            select $"{++row},{round + 1},Character,{card},{Bonus}\n";
    }

    static int Number(string field) => int.Parse(field, CultureInfo.InvariantCulture);
}
