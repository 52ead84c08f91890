/*
 * Shows a gift's icon, found by its image id.
 */
using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// What a girl likes to be given.
public sealed class TrustPointThumbnail : Component
{
    [Layout] readonly Image thumbnail = null!;
    [Layout] readonly SceneObject? backGround;

    public void Set(TrustPoint trustPoint) => thumbnail.Picture = PictureOf(trustPoint);

    /// <summary>
    /// Does nothing in layouts without a background.
    /// </summary>
    public void BgVisible(bool visible) => backGround?.Active = visible;

    /// <summary>
    /// Image id 7 gives "thumb_007_favoriteicon". GiftableObjectIcon builds the same name itself.
    /// </summary>
    internal static Picture? PictureOf(TrustPoint trustPoint) => IconAtlasManager.I.GetItemIcon($"thumb_{trustPoint.imageId:D3}_favoriteicon");
}
