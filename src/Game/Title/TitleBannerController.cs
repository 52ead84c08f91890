/*
 * Fills a swipe view with one page per banner and keeps the arrows and the paginator in step with
 * it. SetBanner builds the list and starts AddPages, which replaces the pages. Later page changes
 * reach UpdateArrow through onChangePage.
 */
using System.Collections;

namespace Quorvin.Scene;

/// The banners below the start button, page by page.
public sealed class TitleBannerController : Component
{
    [Layout] readonly SceneObject contentsRootObject = null!, bannerTemplate = null!;
    [Layout] readonly SwipePageViewController swipePageViewController = null!;
    [Layout] readonly SimplePaginator paginator = null!;
    [Layout] readonly Button nextPageButton = null!, prevPageButton = null!;

    List<TitleBannerInfo> bannerInfo = [];

    protected override void OnCreated()
    {
        nextPageButton.OnOneClick(() => Turn(1));
        prevPageButton.OnOneClick(() => Turn(-1));
        swipePageViewController.onChangePage = UpdateArrow;
    }

    public void Show() => contentsRootObject.Active = true;
    public void Hide() => contentsRootObject.Active = false;

    public void SetBanner(TitleModel titleModel)
    {
        // Ids start at 1 but pages at 0, so the banner on page 0 has id 1.
        bannerInfo =
            [.. titleModel.titleBanners!.Select((banner, i) => new TitleBannerInfo(i + 1, GameDefine.BannerUrl($"{banner.imagePath}_m.png"), banner.link))];
        if (bannerInfo.Count > 0) Run(AddPages());
    }

    IEnumerator AddPages()
    {
        swipePageViewController.DeleteAllNode();
        yield return Wait.EndOfFrame;
        foreach (var info in bannerInfo)
        {
            var page = bannerTemplate.Copy();
            page.Active = true;
            page.Get<TitleBannerItem>()!.Set(info);
            swipePageViewController.AddNode(page);
        }
        paginator.Init(bannerInfo.Count);
        swipePageViewController.WarpTo(0);
        // The direct call sets the arrows even if WarpTo reports no change of page.
        UpdateArrow(0);
    }

    /// <summary>
    /// Stops at both ends: with 3 banners the pages are 0 to 2, so a step from 2 to 3 is ignored.
    /// </summary>
    void Turn(int by)
    {
        int page = swipePageViewController.Page + by;
        if (page >= 0 && page < bannerInfo.Count) swipePageViewController.Page = page;
    }

    public void UpdateArrow(int currentPage)
    {
        nextPageButton.Object.Active = currentPage < bannerInfo.Count - 1;
        prevPageButton.Object.Active = currentPage > 0;
        paginator.SetPage(currentPage);
    }
}
