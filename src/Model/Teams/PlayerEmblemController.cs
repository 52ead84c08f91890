/*
 * Answers which emblems the player owns or has placed, and changes both. Reading without loaded
 * data gives empty results, while Add and SetEmblemOrder log an error and change nothing. An owned
 * emblem is identified by its groupId, whatever its rank.
 */
namespace Quorvin.Model;

public class PlayerEmblemController : PlayerModelController<PlayerEmblem>
{
    /// The crests on the board.
    public List<Emblem> EmblemOrder => Data?.emblems.FindAll(emblem => emblem.Position != null) ?? [];

    /// The crests that the player can place: for each one, the best rank of every shape that it has had, the strongest first.
    public List<List<Master.Emblem>> EmblemMasterGroups =>
    [
        .. (Data?.emblems ?? []).OrderByDescending(owned => owned.rank).ThenBy(owned => owned.groupId).Select(owned => owned.EmblemMasters
            .Where(master => master.rank <= owned.rank).OrderBy(master => master.rank).GroupBy(master => master.shape).Select(shape => shape.Last()).ToList()),
    ];

    /// <summary>
    /// A higher rank includes the lower ones: owning rank 3 is enough for ranks 1 to 3 of the
    /// group. Without data, the comparison with true turns null into false.
    /// </summary>
    public bool HasEmblem(Master.Emblem emblem) => Data?.emblems.Exists(owned => owned.groupId == emblem.groupId && owned.rank >= emblem.rank) == true;

    public void Add(List<Emblem> addedEmblems)
    {
        if (!Loaded()) return;
        foreach (var emblem in addedEmblems)
            if (Data!.emblems.FindIndex(owned => owned.groupId == emblem.groupId) is >= 0 and var at) Data.emblems[at] = emblem;
            else Data.emblems.Add(emblem);
    }

    public void SetEmblemOrder(List<Emblem> order)
    {
        if (!Loaded()) return;
        // Walks through the owned emblems, not through the order, so an emblem that the order
        // lacks is taken off the board, and an entry that isn't owned is ignored.
        foreach (var owned in Data!.emblems)
        {
            var placed = order.Find(emblem => emblem.groupId == owned.groupId);
            (owned.settingRank, owned.position) = (placed?.settingRank ?? 0, placed?.position ?? "");
        }
    }

    bool Loaded()
    {
        if (!IsValid()) Log.Error("The crests aren't here yet");
        return IsValid();
    }
}
