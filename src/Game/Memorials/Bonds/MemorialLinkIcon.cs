namespace Quorvin.GUI;

/// The sign of a kind of bond, pale while nobody is in it.
public sealed class MemorialLinkIcon : Component
{
    // By their types, from the first one on. Photos have a sign of their own.
    static readonly string[] Kinds = ["ability", "skill", "position"];

    [Layout] readonly Image icon = null!;

    public void SetIcon(MemorialLink link)
    {
        if (link.IsPhotoLink) Show("photo", full: true);
        else Show(KindOf(link.LinkType), link.LinkUserCharacterId != 0);
    }

    public void SetEmptyIcon(Model.Master.MemorialLink link) => Show(KindOf(link.LinkType), full: false);

    static string? KindOf(Model.Master.MemorialLink.Type type) => Kinds.ElementAtOrDefault((int)type - 1);

    void Show(string? kind, bool full) => icon.Picture = kind == null ? null : Picture.Find($"ui/memorials/bond-{kind}{(full ? "" : "-empty")}");
}
