namespace Quorvin.Scene.OrderFormation.Data.Emblem;

using Quorvin.Model;
using R3;

/// The crests on the board that the player is editing: each group at most once, and without overlaps. The saved board isn't changed.
public sealed class EmblemOrderController
{
    readonly Subject<List<Emblem>> emblemOrderSubject = new();

    public EmblemOrderController(List<Emblem> emblems) => Fill(emblems, notify: true);

    /// In the order in which they were placed.
    public List<Emblem> Emblems { get; } = [];

    /// Emits the crests after every change.
    public Observable<List<Emblem>> EmblemOrderAsObservable => emblemOrderSubject;

    /// Starts with the saved board.
    public void Init() => Fill(Player.Emblem.EmblemOrder, notify: false);

    public bool Modified()
    {
        var saved = Player.Emblem.EmblemOrder;
        return saved.Count != Emblems.Count || saved.Exists(emblem => !Emblems.Exists(
            edited => (edited.groupId, edited.settingRank, edited.position) == (emblem.groupId, emblem.settingRank, emblem.position)));
    }

    public void Fill(List<Emblem> fillEmblems, bool notify)
    {
        Emblem[] copies = [.. fillEmblems.Select(emblem => new Emblem(emblem))];
        Emblems.Clear();
        Emblems.AddRange(copies);
        if (notify) ForceNotify();
    }

    public List<Emblem> OverlapEmblems(int position) => Emblems.FindAll(emblem => (emblem.Position & position) > 0);

    public void RemoveEmblem(int groupId)
    {
        if (Emblems.Find(emblem => emblem.groupId == groupId) is not { } placed) return;
        Emblems.Remove(placed);
        ForceNotify();
    }

    /// Removes crests in the same place. A crest without a position is removed from the board.
    public void AddEmblem(Emblem emblem)
    {
        RemoveEmblem(emblem.groupId);
        if (emblem.Position is not { } position) return;
        foreach (var covered in OverlapEmblems(position)) RemoveEmblem(covered.groupId);
        Emblems.Add(emblem);
        ForceNotify();
    }

    public void ForceNotify() => emblemOrderSubject.OnNext(Emblems);

    /// Updates the crests to the best rank with the same shape.
    public void ReloadOrder()
    {
        bool changed = false;
        var options = Player.Emblem.EmblemMasterGroups.SelectMany(group => group).ToList();
        foreach (var emblem in Emblems)
        {
            if (options.Find(option => option.groupId == emblem.groupId && option.shape == emblem.EmblemMaster?.shape) is not { } best
                || emblem.settingRank >= best.rank) continue;
            emblem.settingRank = best.rank;
            changed = true;
        }
        if (changed) ForceNotify();
    }
}
