using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The scouting slips, each with a condition for new companions.
static class Slips
{
    /// All slips are different. At least one fits a girl in the school's line-up who isn't a companion yet and whom the player can afford.
    /// <param name="scouts">How many companions are chosen in a row with the same points.</param>
    public static int[] Draw(Call c, Journey journey, int square, int count, int scouts = 1, IEnumerable<int>? besides = null)
    {
        int[] pool = [.. c.Content.Table<JourneySquare>().Get(square)!.Contents.Except(besides ?? [])];
        c.Random.Shuffle(pool);
        var stars = c.Save.Team.Characters.Select(place => c.Save.Cards.Look(place.id)).Where(girl => Company.IsAtHome(c, girl) && !IsAlong(journey, girl!)
            && Master.AdventureScoutRequirePoint.GetRequirePoint(girl) <= journey.resource.point / scouts).ToList();
        int[] drawn = pool[..Math.Min(count, pool.Length)];
        bool Helps(int slip) => Read(slip) is var policy && stars.Count(girl => policy.Fits(girl!)) >= scouts;
        if (!Array.Exists(drawn, Helps) && Array.Find(pool, Helps) is not 0 and var good) drawn[c.Random.Next(drawn.Length)] = good;
        return drawn;
    }

    public static bool IsAlong(Journey journey, Model.Character girl) => journey.company.Exists(other => other.userCharacterId == girl.id);

    /// Adds a companion who fits the slip. A request without a girl declines the offer.
    public static void Invite(Call c, Journey journey, int[] offer, int slip, ulong card, AdventureSupportEffect? tool = null)
    {
        if (slip == 0 && card == 0) return;
        var girl = c.Save.Cards.Look(card);
        Refusal.Unless(offer.Contains(slip) && Company.IsAtHome(c, girl) && !IsAlong(journey, girl!) && Read(slip).Fits(girl!), Reason.UnknownCard);
        int price = Master.AdventureScoutRequirePoint.GetRequirePoint(girl);
        price = tool?.Discounted(price) ?? price;
        Refusal.Unless(journey.resource.point >= price, Reason.NoItems);
        journey.resource.point -= price;
        Company.Join(c, journey, girl!);
    }

    static AdventureScoutPolicyContent Read(int slip) => new(Master.AdventureSquareContent.Get(slip));
}
