namespace Quorvin.LocalServer;

/// A link with its girls in their current state. The rules need this object, because the player's records are not available on the server.
sealed class SchoolBond : MemorialLink
{
    readonly Save save;

    SchoolBond(Save save, MemorialLink kept)
    {
        this.save = save;
        Sync(kept);
        CheckExcessAndRefreshLevel();
        Refresh();
    }

    public override Character? BaseCharacter => field ??= Alone(userCharacterId);
    public override Character? LinkCharacter => LinkUserCharacterId == 0 ? null : field?.id == LinkUserCharacterId ? field : field = Alone(LinkUserCharacterId);
    public override MemorialPhoto? MemorialPhoto => IsPhotoLink ? save.Photos.memorialPhotos?.Find(photo => photo.id == userMemorialPhotoId) : null;

    /// All links of a school.
    public static List<MemorialLink> Of(Save save) => [.. (save.Bonds.memorialLinks ?? []).Select(bond => Of(save, bond))];

    public static MemorialLink Of(Save save, MemorialLink kept) => new SchoolBond(save, kept);

    // Without trust and her own links, which have no effect on others.
    Character? Alone(ulong id)
    {
        if (save.Cards.Look(id)?.Copy() is not { } girl) return null;
        (girl.NotOwnCharacter, girl.memorialLinks) = (true, []);
        girl.RefreshStatus();
        return girl;
    }
}
