/*
 * Answers two requests for trophies, the player's own and those of a sister school, both through
 * Won, which turns an id and Unix seconds into the record sent. The player's win times are kept in
 * the save, while a sister's are computed for each request.
 */
using System.Globalization;

namespace Quorvin.LocalServer;

/// The trophies of the school, and those that other schools display.
sealed class TrophyRoom : Feature
{
    const long Season = 90 * TimeSpan.SecondsPerDay;

    public TrophyRoom()
    {
        Get("/trophies", c => new Trophies
        {
            trophies = c.Save.Trophies.ids.ConvertAll(id => Shown(c, id)),
            championFlagHolder = new CompetitionBook(c).Championship != null,
        });
        Get("/users/exhibition_trophies", Theirs);
    }

    static Trophy Shown(Call c, int id)
    {
        var days = c.Save.Trophies.wonAt;
        // A trophy without a recorded time gets the current one, so later answers repeat the same
        // date.
        if (!days.TryGetValue(id, out long won)) days[id] = won = c.Now;
        return Won(id, won);
    }

    // Other schools won theirs before the player's school was founded.
    static Trophies Theirs(Call c)
    {
        var sister = new SisterBook(c).Named(c.Read<ulong>("userId"));
        Refusal.Unless(sister.HasOpenRoom, Reason.NotPossible);
        // The first trophy is dated 90 days before the founding, the second 180.
        return new() { trophies = [.. sister.Trophies.Select((id, i) => Won(id, c.Save.Founded - (i + 1) * Season))] };
    }

    static Trophy Won(int id, long time) => new()
    {
        trophyId = (uint)id, createdAt = DateTimeOffset.FromUnixTimeSeconds(time).ToString("o", CultureInfo.InvariantCulture),
    };
}
