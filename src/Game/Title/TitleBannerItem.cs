/*
 * Shows the picture of one banner and follows its link on a click: web addresses go to
 * ExternalLink, while announcement paths load the master data before the scene changes.
 */
using Quorvin.GUI.ExternalLink;

namespace Quorvin.Scene;

public sealed class TitleBannerItem : Component
{
    [Layout] readonly Button bannerButton = null!;
    [Layout] readonly Image bannerImage = null!;

    public TitleBannerInfo? Info { get; private set; }

    protected override void OnCreated() => bannerButton.OnOneClick(() =>
    {
        // Before Set, or with another kind of link, a click does nothing.
        if (Info?.actionScheme is not { } link) return;
        if (link.StartsWith("http", StringComparison.Ordinal)) ExternalLink.OpenURL(link);
        else if (link.StartsWith("announcement", StringComparison.Ordinal))
            TitleSupportMenuDialog.StartMasterDataDownload(() => SceneUtility.ChangeSceneByPath(link, isCurrentTitle: true));
    });

    public void Set(TitleBannerInfo? info)
    {
        if (info == null) return;
        Info = info;
        bannerImage.Object.GetOrAdd<WebPicture>().Show(info.iconResourcePath);
    }
}
