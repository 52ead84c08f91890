/*
 * Puts a copy of the heading into the parent, then passes the text to the inherited InitContent;
 * the copied object must carry an AnnouncementHeading.
 */
using Quorvin.QKL;

namespace Quorvin.Scene;

/// One announcement to read.
public sealed class AnnouncementDetail : QKLBase
{
    [Layout] readonly SceneObject announcementTitleObject = null!;

    public void InitContent(AnnouncementContent content, bool showAfterAuthContent)
    {
        announcementTitleObject.Copy(parent).Get<AnnouncementHeading>()!.Show(content);
        InitContent(content.content, showAfterAuthContent);
    }
}
