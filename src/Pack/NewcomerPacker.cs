/*
 * Writes, for each language, a list with the scouting theme of every week: its start and end, its
 * girls and its texts. Jobs offers one job per language if the plan exists, and Pack turns week
 * numbers into entries. Pack reads the plan through GameContent on the output folder, not from the
 * content, so these jobs have to run after those that write the records.
 */
using System.Text.Json.Nodes;
using Quorvin.LocalServer;
using Quorvin.Scene.MyPage.LoginAnimation;

namespace Quorvin.Pack;

/// Creates introductions of the girls for every scouting theme, for several years.
sealed class NewcomerPacker(SourceFiles sources, string output)
{
    const string Plan = "server/gachas.json";
    const int DaysAWeek = 7;

    // Themes begin on Monday, at the same hour as the game's days.
    static readonly TimeOnly Dawn = new(4, 0);

    static readonly string List = $"data/{LoginAnimationLibrarian.Path}.json";

    public static IEnumerable<Asset> Assets(SourceFiles sources) => sources.Has(Plan) ? [new(List, LoginAnimationLibrarian.Path)] : [];

    public IEnumerable<Job> Jobs() => !sources.Has(Plan) ? [] :
        from language in Language.All
        select new Job($"{language.Code} newcomers", [Plan, "texts/Gacha.en.csv"], _ => Pack(language))
        {
            // The years and the hour are in the code, not in the sources, so a changed module must
            // make the job due.
            Variant = $"{typeof(NewcomerPacker).Module.ModuleVersionId}",
            Results = [language.Data(List)],
        };

    void Pack(Language language)
    {
        var plan = new GameContent(output, language.Code).Record<ScoutPlan>();
        // Day number 0 is a Monday, so the division counts weeks from Monday. A year beginning on
        // day 10 gets week 10 / 7 = 1, which starts on day 7, still in the old year.
        int First(int year) => new DateOnly(year, 1, 1).DayNumber / DaysAWeek;
        var entries = from week in Enumerable.Range(First(BirthdayPacker.FirstYear), First(BirthdayPacker.LastYear + 1) - First(BirthdayPacker.FirstYear))
                      select Entry(week, plan.ThemeOf(week), DateOnly.FromDayNumber(week * DaysAWeek).ToDateTime(Dawn));
        string file = Path.Combine(output, language.Data(List));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        ResultFile.Write(file, new JsonObject { ["DataList"] = new JsonArray([.. entries]) }.ToJsonString(GameJson.Options));
    }

    /// <summary>
    /// The id counts from day 0, not from the first year, so a week keeps it when the range of
    /// years moves.
    /// </summary>
    static JsonObject Entry(int week, ScoutPlan.Theme theme, DateTime start) => new()
    {
        ["id"] = week,
        ["startAt"] = $"{start:s}",
        ["endAt"] = $"{start.AddDays(DaysAWeek):s}",
        ["CharacterIds"] = new JsonArray([.. theme.girls.Select(girl => JsonValue.Create(girl))]),
        ["Scouting"] = new JsonObject { ["title"] = theme.title, ["description"] = theme.description, ["backgroundImagePath"] = theme.Poster },
    };
}
