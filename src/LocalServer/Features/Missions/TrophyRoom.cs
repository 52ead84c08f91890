using System.Globalization;

namespace Quorvin.LocalServer;

/// What the school has won.
sealed class TrophyRoom : Feature
{
    public TrophyRoom() => Get("/trophies", c => new Trophies { trophies = c.Save.Trophies.ids.ConvertAll(id => Shown(c, id)) });

    static Trophy Shown(Call c, int id)
    {
        var days = c.Save.Trophies.wonAt;
        if (!days.TryGetValue(id, out long won)) days[id] = won = c.Now;
        return new() { trophyId = (uint)id, createdAt = DateTimeOffset.FromUnixTimeSeconds(won).ToString("o", CultureInfo.InvariantCulture) };
    }
}
