/*
 * Writes a level and its effect, for the dialogs that raise a link or announce the new level.
 */
using static Quorvin.Model.Master.MemorialLinkExtensions;

namespace Quorvin.Dialog;

/// The effect of a link at one level.
public sealed class LinkEffectDetailView : Component
{
    [Layout] readonly Text level = null!, description = null!;

    public void Set(Model.Master.MemorialLink.Type type, int linkLevel)
    {
        level.Value = $"{linkLevel}";
        // Level 0 has no effect to describe, so a fixed text takes its place.
        description.Value = linkLevel == 0 ? Localize.I.Get("MemorialLinkClosed") : type.TypeDescription(linkLevel);
    }
}
