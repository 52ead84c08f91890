namespace Quorvin.Scene;

/// The level that a bond counts with, and whether a perfect partner adds to it.
public sealed class MemorialLinkLevelText : Component
{
    [Layout] readonly Text level = null!;
    [Layout] readonly SceneObject bonusObj = null!;

    public void SetLevel(MemorialLink link)
    {
        level.Value = $"{link.levelAffectedLinkCharaExcessCount}";
        bonusObj.Active = link.level < link.levelAffectedLinkCharaExcessCount;
    }
}
