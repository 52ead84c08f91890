/*
 * Lists the visitor matches of one tournament in pooled rows. The public Show takes them from a
 * cache or loads them first, and the private one swaps the list that the rows read from. The
 * toggle changes the switch shared by the rows and then refreshes the list, since rows read it
 * only when they are drawn.
 */
using R3;

namespace Quorvin.Scene.Competition;

/// The matches that other schools came for. Their names are hidden until the player reveals them.
public sealed class VisitorResultDetailView : Component
{
    /// <summary>
    /// Keyed by tournament id and filled only on success, so a failed request is made again at the
    /// next Show. A known list isn't loaded again while this component lives.
    /// </summary>
    readonly Dictionary<int, List<VisitorHistory>> histories = [];

    [Layout] readonly ScrollListPool list = null!;
    [Layout] readonly SceneObject emptyText = null!;
    [Layout] readonly Toggle showOpponentName = null!;

    List<VisitorHistory> shown = [];

    protected override void OnCreated()
    {
        list.OnShow += (index, row) => row.Get<VisitorMatchResultItem>()!.Show(shown[index]);
        showOpponentName.IsOn = VisitorMatchResultItem.ShowOpponentName;
        Own(showOpponentName.Changes.Subscribe(on =>
        {
            VisitorMatchResultItem.ShowOpponentName = on;
            list.Refresh(true);
        }));
    }

    public void Show(int competitionId)
    {
        if (histories.TryGetValue(competitionId, out var known)) Show(known);
        else
        {
            var task = new CompetitionVisitorHistoryTask(competitionId);
            NetworkManager.I.Connect(new(task) { OnSuccess = () => Show(histories[competitionId] = task.VisitorHistories) });
        }
    }

    void Show(List<VisitorHistory> matches)
    {
        // Must come before SetItemCount, because the rows look up their match in this list by
        // index.
        shown = matches;
        list.SetItemCount(shown.Count);
        (emptyText.Active, showOpponentName.Object.Active) = (shown.Count == 0, shown.Count > 0);
    }
}
