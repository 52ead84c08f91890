/*
 * Loads a scouting's thumbnail and banner. A path stored in the gacha comes first; if it is empty,
 * the usual path is built from the id.
 */
using Quorvin.Model;

namespace Quorvin;

public static class GachaPictures
{
    /// <summary>
    /// D7 fills the id up to seven digits: 42 gives Gacha/0000042/scout_thumbnail_0000042.
    /// </summary>
    const string
        ScoutBannerPath = "Gacha/{0:D7}/scout_banner_{0:D7}_SA_rgb",
        ScoutSideBarThumbnailPath = "Gacha/{0:D7}/scout_thumbnail_{0:D7}";

    extension(Gacha gacha)
    {
        public Picture? GetThumbnailSprite() => gacha.Load(gacha.thumbnailImagePath, ScoutSideBarThumbnailPath);
        public Picture? GetBannerSprite() => gacha.Load(gacha.backgroundImagePath, ScoutBannerPath);

        Picture? Load(string path, string usualPath) => ResourceManager.I.LoadObject<Picture>(path == "" ? string.Format(usualPath, gacha.id) : path);
    }
}
