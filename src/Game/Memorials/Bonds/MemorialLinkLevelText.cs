namespace Quorvin.Scene;

/// The effective level of a link, and whether a perfect partner raises it.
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
