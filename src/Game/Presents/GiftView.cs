/*
 * Base of both present lists: loads, sorts and pages them. Enter sends the request and then calls
 * RebuildPageList, which sorts Gifts into shown, corrects the page and tells the pool how many
 * rows to fill. Subclasses supply the presents, the request, the date to sort by and the filling
 * of a row.
 */
using Quorvin.Scene.Gift;

namespace Quorvin.Scene;

/// A list of presents in pages.
public abstract class GiftView : Component
{
    List<Model.Gift> shown = [];

    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly Button prevPageButton = null!, nextPageButton = null!;
    [Layout] readonly Text pageCountText = null!;
    [Layout] readonly SceneObject notReceivableText = null!, pages = null!;
    [Layout] readonly int countInPage = 10;

    /// The newest come first.
    public bool IsSortByDesc
    {
        get;
        set
        {
            field = value;
            RebuildPageList();
        }
    } = true;

    /// There are no presents to sort.
    public bool IsEmpty => shown.Count == 0;

    public int CurrentPage { get; private set; }
    /// <summary>
    /// Rounds up: 25 presents at 10 a page give (25 + 9) / 10 = 3 pages. An empty list still has
    /// one page.
    /// </summary>
    public int TotalPages => Math.Max(1, (shown.Count + countInPage - 1) / countInPage);

    /// <summary>
    /// With 25 presents, page 2 starts at 20 and holds the last 5. CurrentPage must be in range, or
    /// Slice throws.
    /// </summary>
    List<Model.Gift> InPageList => shown.Slice(CurrentPage * countInPage, Math.Min(countInPage, shown.Count - CurrentPage * countInPage));

    protected abstract IEnumerable<Model.Gift> Gifts { get; }
    protected abstract ApiTask Request { get; }
    protected abstract long DateOf(Model.Gift gift);

    protected override void OnCreated()
    {
        // The pool counts rows within the page, so row 3 of page 2 is present 23.
        scrollListPool.OnShow += (index, row) => Fill(row.Get<GiftItem>()!, shown[CurrentPage * countInPage + index]);
        prevPageButton.OnOneClick(() => Turn(CurrentPage - 1));
        nextPageButton.OnOneClick(() => Turn(CurrentPage + 1));
    }

    /// Loads and shows the presents, without changing the page.
    public void Enter() => NetworkManager.I.Connect(new(Request)
    {
        OnSuccess = () =>
        {
            // Card pictures are downloaded before the rows are built; Distinct asks for each card
            // once.
            int[] cards = [.. Gifts.Where(gift => gift.giftableType == $"{Model.GiftableType.Character}").Select(gift => gift.giftableId).Distinct()];
            if (cards.Length == 0) RebuildPageList();
            else AssetBundleManager.DownloadCharacterAssetsByCharacterIds(cards, RebuildPageList, loadingScreenType: LoadingScreen.ScreenType.Transparent);
        },
    });

    protected abstract void Fill(GiftItem row, Model.Gift gift);

    protected void Turn(int page)
    {
        CurrentPage = page;
        RebuildPageList();
    }

    public virtual void RebuildPageList()
    {
        shown = GiftListSorter.Sort(Gifts, DateOf, IsSortByDesc);
        // The list may have become shorter, as when the last present of a page is claimed. This
        // also corrects any page that Turn was given.
        CurrentPage = Math.Clamp(CurrentPage, 0, TotalPages - 1);
        pageCountText.Value = $"{CurrentPage + 1}/{TotalPages}";
        (prevPageButton.Interactable, nextPageButton.Interactable) = (CurrentPage > 0, CurrentPage < TotalPages - 1);
        pages.Active = TotalPages > 1;
        notReceivableText.Active = shown.Count == 0;
        scrollListPool.SetItemCount(InPageList.Count);
    }
}
