namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// The placeholders for names in the announcer's lines.
public static class CommentNames
{
    static readonly string[] Keys =
    [
        "@player_school_name", "@rival_school_name", "@offense_school_name", "@defense_school_name",
        "@batter_last_name", "@pitcher_last_name", "@order_name", "@out_base",
    ];

    /// Names that belong to an at-bat are empty without one.
    public static string Fill(string line, IUsableAtBat? atBat, string orderName = "")
    {
        var (own, rival) = (Context.GameData!.playerTeam.SchoolName, Context.GameData.rivalTeam.SchoolName);
        var (offense, defense) = atBat == null ? ("", "") : atBat.IsPlayerTurn ? (own, rival) : (rival, own);
        string[] names =
        [
            Harmless(own), Harmless(rival), Harmless(offense), Harmless(defense),
            atBat?.Batter.LastName ?? "", atBat?.Pitcher.LastName ?? "", orderName,
            atBat?.IsForceOut() == true ? Localize.I.Get($"MatchFieldBase{atBat.ForceOutBase()}") : "",
        ];
        foreach (var (key, name) in Keys.Zip(names)) line = line.Replace(key, name);
        return line;
    }

    /// Prevents a school's name from being read as a placeholder.
    static string Harmless(string school) => Keys.Any(school.Contains) ? school.Replace('@', '＠') : school;
}
