/*
 * Finds the player's pairs by profile id, reading missing data as an empty list.
 */
namespace Quorvin.Model;

public class PlayerBuddiesController : PlayerModelController<PlayerBuddies>
{
    public List<PlayerBuddy> Buddies => Data?.buddies ?? [];

    public override bool IsValid() => Data?.buddies != null;

    /// In any order. Two girls who have never practiced together have level 0.
    public PlayerBuddy GetByProfileId(int id, int id2)
    {
        // Pairs are stored with the smaller id first, so (7, 3) is searched as (3, 7). The
        // fallback object isn't added to the list.
        var (primary, secondary) = (Math.Min(id, id2), Math.Max(id, id2));
        return Buddies.Find(pair => pair.primaryProfileId == primary && pair.secondaryProfileId == secondary)
            ?? new() { primaryProfileId = primary, secondaryProfileId = secondary };
    }

    public List<PlayerBuddy> GetAllByProfileId(int id, int level) => Buddies.FindAll(pair => pair.GetBuddyFor(id) != null && pair.level >= level);
}
