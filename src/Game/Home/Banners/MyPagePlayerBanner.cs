/*
 * Rebuilds the pages of a swipe view when the watched banner record changes, leaving out banners
 * whose place is closed. Each page is a copy of a template node and is named after its index in
 * the kept list. A tap sends that index back, and the link of the banner found there decides
 * between a web page, a dialog and another scene.
 */
using System.Collections;
using System.Globalization;
using Quorvin.GUI.ExternalLink.WithQuery;
using Quorvin.QKL;

namespace Quorvin.Scene;

/// The banners of the home screen. They turn automatically and follow the server's list.
public sealed class MyPagePlayerBanner : Component
{
    [Layout] readonly SceneObject node = null!;
    [Layout] readonly SwipePageViewController bannerController = null!;
    [Layout] readonly Paginator paginator = null!;

    List<MypageBanner> banners = [];

    protected override void OnCreated()
    {
        bannerController.OnNodeButtonClicked = index => Follow(banners.ElementAtOrDefault(int.Parse(index, CultureInfo.InvariantCulture)));
        Watch(() => Player.MypageBanner.Data, record =>
        {
            if (record != null) Run(AddNodes(record.mypageBanners));
        });
    }

    IEnumerator AddNodes(List<MypageBanner> shown)
    {
        yield return Wait.EndOfFrame;
        // Replaced together with the pages, since a page's name is an index into this list: if the
        // second of three banners is closed, the third gets page "1".
        banners = shown.FindAll(banner => Places.WhyClosed(new ViewPath(banner.link, isCurrentTitle: false).Place) == null);
        bannerController.DeleteAllNode();
        bannerController.Object.Active = banners.Count > 0; // inactive pages don't load their pictures
        for (int i = 0; i < banners.Count; i++)
        {
            var page = node.Copy();
            page.Active = true;
            bannerController.AddNode(page, $"{i}");
            page.InChildren<Image>()!.Object.GetOrAdd<WebPicture>().Show(banners[i].GetBannerUrl());
        }
        bannerController.WarpTo(0);
        paginator.AddNode(banners.Count);
    }

    static void Follow(MypageBanner? banner)
    {
        if (banner is not { link: { Length: > 0 } link }) return;
        CrashService.LogEvent("MyPageBannerLog", "Id", $"{banner.id}");
        // The first matching prefix decides. Of the help links with three ids, [5, -1, -1] and [5,
        // 2, 0] open the guide, while [5, 2, -1] goes on to OtherScene.
        if (link.StartsWith("http", StringComparison.Ordinal)) ExternalLinkWithQuery.Follow(link);
        else if (link.StartsWith("purchase", StringComparison.Ordinal)) StarTexts.Buy();
        else if (!link.StartsWith("help", StringComparison.Ordinal)) SceneUtility.ChangeSceneByPath(link);
        else if (QKLBase.GetHelpIds(link) is [_, < 0, _] or [_, _, >= 0]) GuideDialog.Open(link);
        else OtherScene.ChangeScene(new() { link = link });
    }
}
