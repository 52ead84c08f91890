/*
 * Lists the waiting presents under a tab filter and claims them singly or all at once. Gifts is
 * computed anew from the loaded player data at each read, so Choose only has to store the tab and
 * call Turn(0). RebuildPageList then updates the count on the home page, the button and the text.
 */
using Quorvin.Scene.Gift;

namespace Quorvin.Scene;

/// The presents that can be received.
public sealed partial class GiftViewUnreceived : GiftView
{
    TabMode currentTabMode;

    [Layout] readonly TabController tabController = null!;
    [Layout] readonly Button receiveAllButton = null!;
    [Layout] readonly Text words = null!;

    /// The counters to which gems fly.
    public ShopHeader Counters { get; set; } = null!;

    protected override IEnumerable<Model.Gift> Gifts => (Player.GiftUnReceived.Data?.gifts ?? []).Where(gift => GiftListFilter.IsShown(gift, currentTabMode));
    protected override ApiTask Request => new GiftsTask();
    protected override long DateOf(Model.Gift gift) => GiftListSorter.ByCreatedAt(gift);

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var tab in Enum.GetValues<TabMode>()) tabController.SetTabClickAction((int)tab, () => Choose(tab));
        // Gifts is read at the click, so this claims what the current tab lets through, not the
        // whole box.
        receiveAllButton.OnOneClick(() => Receive([.. Gifts]));
    }

    void Choose(TabMode tab)
    {
        if (tab == currentTabMode) return;
        currentTabMode = tab;
        Turn(0);
    }

    protected override void Fill(GiftItem row, Model.Gift gift)
    {
        row.Set(gift, GiftItem.GiftItemType.UnreceivedItem);
        row.ReceiveButtonDelegate = gift => Receive([gift]);
    }

    public override void RebuildPageList()
    {
        base.RebuildPageList();
        // Counts the whole box whatever the tab, and 0 while nothing is loaded.
        int waiting = Player.GiftUnReceived.Data?.gifts.Count ?? 0;
        Model.Mypage.UpdateGiftCount(waiting);
        receiveAllButton.OpenUnless(IsEmpty ? "NothingToCollect" : null);
        words.Value = waiting > 0 ? Localize.I.Format("GiftWordsWaiting", waiting) : Localize.I.Get("GiftWordsNone");
    }
}
