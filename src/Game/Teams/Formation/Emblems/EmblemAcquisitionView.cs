/*
 * Lists the lowest missing rank of each crest and receives fulfilled ones, singly or all at once.
 * Reload builds the list, the count and the buttons from the master data and the player's crests.
 * ReceiveEmblems sends the request and, on success, opens the dialog, reloads the draft's ring and
 * calls Reload again, so received ranks give way to the next ones.
 */
using R3;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The crests that the school can earn next, and those that it has earned already.
public sealed class EmblemAcquisitionView : Component
{
    [Layout] readonly EmblemAcquisitionList list = null!;
    [Layout] readonly CountPopupBalloon countPopupBalloon = null!;
    [Layout] readonly SceneObject allEmblemCompleteView = null!;
    [Layout] readonly Button receiveAllButton = null!, receiveAllButtonInactive = null!;

    static IEnumerable<Model.Master.Emblem> NotOwned => Manager.Master.Emblem.Where(emblem => !Player.Emblem.HasEmblem(emblem));

    /// Includes ranks after the one that the list shows.
    public static List<Model.Master.Emblem> ReceivableEmblemsIncludeNotVisible =>
        [.. NotOwned.GroupBy(emblem => emblem.groupId).OrderBy(group => group.Key)
            .SelectMany(group => group.OrderBy(emblem => emblem.rank).TakeWhile(emblem => emblem.IsFulfilled))];

    protected override void OnCreated()
    {
        list.OnClickReceiveButton = (emblem, characterIds) => ReceiveEmblems([emblem], characterIds);
        receiveAllButton.OnOneClick(() =>
        {
            // Ranks are taken in order up to the first unfulfilled one. If 2, 3 and 4 are missing
            // and only 2 and 4 are fulfilled, just 2 is received.
            var emblems = ReceivableEmblemsIncludeNotVisible;
            // The same girl may count for several crests, so her id is sent once.
            ReceiveEmblems(emblems, [.. emblems.SelectMany(emblem => emblem.Condition?.CountedCharacterIds ?? []).Distinct()]);
        });
    }

    public void Reload()
    {
        // False sorts before true, so crests that can be received come first, then the rest, each
        // by group.
        List<Model.Master.Emblem> next = [.. NotOwned.GroupBy(emblem => emblem.groupId).Select(group => group.MinBy(emblem => emblem.rank)!)
            .OrderBy(emblem => !emblem.IsFulfilled).ThenBy(emblem => emblem.groupId)];
        list.GenerateItems(next);
        allEmblemCompleteView.Active = next.Count == 0;
        // The count can exceed the fulfilled rows, since several ranks of one crest may be ready.
        int count = ShowCount();
        (receiveAllButton.Object.Active, receiveAllButtonInactive.Object.Active) = (count > 0, count == 0);
    }

    /// The number is shown on the tab, before the list is opened.
    public int ShowCount() => countPopupBalloon.Count = ReceivableEmblemsIncludeNotVisible.Count;

    void ReceiveEmblems(List<Model.Master.Emblem> emblems, List<int> characterIds) =>
        NetworkManager.I.Connect(new(new EmblemReceiveTask(emblems.Select(emblem => emblem.id), characterIds))
        {
            OnSuccess = () =>
            {
                // Ownership is tested after the response, so the dialog shows only crests that the
                // player really has now.
                EmblemAcquisitionDialog.OpenAsObservable(emblems.Where(Player.Emblem.HasEmblem)).Subscribe(_ => this.LineUpScreen?.CelebrateRank());
                this.Draft.EmblemOrder.ReloadOrder();
                Reload();
            },
        });
}
