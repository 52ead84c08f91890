/*
 * Keeps one entry for each crest group, with the rank earned, the rank shown on the ring and the
 * place there. Receive raises earned ranks one by one, and Place replaces the whole arrangement.
 * Places are bit masks, so both Of and Place find overlaps by collecting the occupied bits. Of
 * also repairs the saved ring, so reading the crests can change the save.
 */
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using Emblem = Quorvin.Model.Emblem;

namespace Quorvin.LocalServer;

/// The crests that the school has earned with its players' skills, and their places on the ring.
sealed class Emblems : Feature
{
    /// <summary>
    /// An entry of the request, whose keys are these field names. The id stands for one rank of a
    /// crest, not for its group.
    /// </summary>
    sealed class Placed
    {
        public int emblem_id;
        public string position = "";
    }

    public Emblems()
    {
        Get("/emblems", c => Of(c.Save));
        Post("/emblems/release", c =>
        {
            // Only the first release sets the time; later requests leave it alone.
            if (c.Save.User.emblemReleasedAt == 0) c.Save.User.emblemReleasedAt = c.Now;
        });
        Post("/emblems", c => Receive(c, c.Read<int[]>("emblemIds")));
        Put("/emblems/set", c => Place(c, c.Read<Placed[]>("emblems")));
    }

    /// Removes crests from the ring whose saved place is invalid.
    public static PlayerEmblem Of(Save save)
    {
        int taken = 0;
        foreach (var emblem in save.Emblems.emblems)
        {
            if (emblem.position == "") continue;
            // The place must be readable, fit the crest's shape and share no bit with earlier
            // crests. If 0b0011 is taken, 0b0110 overlaps in 0b0010, so the crest later in the
            // list comes off.
            if (emblem is { Position: { } position, EmblemMaster: { } master } && PositionConverter.PositionToSlot(position, master.ShapeBinary) >= 0
                && (taken & position) == 0)
            {
                taken |= position;
                continue;
            }
            Log.Warning($"[Emblems] {emblem.groupId} can't lie at '{emblem.position}' and is taken off the ring");
            emblem.position = "";
        }
        return save.Emblems;
    }

    // Ranks must be earned in order. Crests that are already owned are returned, too, so that a repeated request does no harm.
    static PlayerEmblem Receive(Call c, int[] ids)
    {
        var held = Of(c.Save).emblems;
        var players = c.Save.Cards.All.Concat(c.Save.Reserve.All).ToList();
        var groups = new HashSet<int>();
        // Unknown ids are dropped. Sorting by rank lets one request earn several: a school with
        // rank 1 that sends 3 and 2 gets 2 first, then 3.
        foreach (var row in ids.Select(id => Master.Emblem.Get(id)).OfType<Model.Master.Emblem>().OrderBy(row => row.rank))
        {
            groups.Add(row.groupId);
            var emblem = held.Find(emblem => emblem.groupId == row.groupId);
            // A crest not yet owned counts as rank 0, so it must start at 1. If a rank fails its
            // condition, the higher ones in the request are skipped too, because the owned rank
            // hasn't moved.
            if (row.rank != (emblem?.rank ?? 0) + 1 || row.Condition is { } condition
                && condition.FulfilledBy(players).Count < condition.requireCharacterCount) continue;
            if (emblem == null) held.Add(new(row));
            else Raise(emblem, row);
        }
        return new() { emblems = held.FindAll(emblem => groups.Contains(emblem.groupId)) };
    }

    // A crest on the ring is upgraded there, as long as its shape stays the same.
    static void Raise(Emblem emblem, Model.Master.Emblem row)
    {
        // Compared before the rank changes. If the shape differs, the ring keeps showing the old
        // rank while the owned rank still rises.
        if (emblem.position != "" && emblem.EmblemMaster?.shape == row.shape) emblem.settingRank = row.rank;
        emblem.rank = row.rank;
    }

    static PlayerEmblem Place(Call c, Placed[] order)
    {
        var held = c.Save.Emblems.emblems;
        // The temporary Emblem only serves to read the place from its text. Nothing owned is
        // changed until all checks have passed, so a refused order leaves the ring as it was.
        var rows = order.Select(placed => (Row: Master.Emblem.Get(placed.emblem_id), Lies: new Emblem { position = placed.position })).ToList();
        int taken = 0;
        foreach (var (row, lies) in rows)
        {
            // A lower rank than the owned one may be laid, but not a higher one.
            Refusal.Unless(row != null && held.Exists(emblem => emblem.groupId == row.groupId && emblem.rank >= row.rank), Reason.NotPossible);
            Refusal.Unless(lies.Position is { } position && PositionConverter.PositionToSlot(position, row!.ShapeBinary) >= 0
                && (taken & position) == 0, Reason.NotPossible);
            taken |= lies.Position!.Value;
        }
        Refusal.Unless(rows.DistinctBy(placed => placed.Row!.groupId).Count() == rows.Count, Reason.NotPossible);
        // Crests missing from the order get rank 0 and no place, so an empty order clears the
        // ring.
        foreach (var emblem in held)
        {
            var (row, lies) = rows.Find(placed => placed.Row!.groupId == emblem.groupId);
            (emblem.settingRank, emblem.position) = (row?.rank ?? 0, lies?.position ?? "");
        }
        return c.Save.Emblems;
    }
}
