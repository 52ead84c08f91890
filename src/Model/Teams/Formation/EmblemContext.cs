namespace Quorvin.Scene.OrderFormation.Data.Emblem;

using Quorvin.Model;
using R3;

/// The board of crests that the player is editing. Nothing of it touches what she has saved.
public static class EmblemContext
{
    static readonly PerWorld<EmblemOrderController> Board = new(() => new(Player.Emblem.EmblemOrder));

    public static EmblemOrderController OrderController => Board.Value;
    public static List<Emblem> EditingEmblemOrder => OrderController.Emblems;
    public static Observable<List<Emblem>> EditingEmblemOrderAsObservable => OrderController.EmblemOrderAsObservable;

    /// Begins with the saved board.
    public static void Init() => OrderController.Fill(Player.Emblem.EmblemOrder, notify: false);

    public static bool Modified()
    {
        var saved = Player.Emblem.EmblemOrder;
        return saved.Count != EditingEmblemOrder.Count || saved.Exists(emblem => !EditingEmblemOrder.Exists(
            edited => (edited.groupId, edited.settingRank, edited.position) == (emblem.groupId, emblem.settingRank, emblem.position)));
    }
}
