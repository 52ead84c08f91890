namespace Quorvin.LocalServer;

/// A bond with those whom it ties, as they are now. The rules ask it for them, since the player's records belong to the game.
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

    /// All that a school has.
    public static List<MemorialLink> Of(Save save) => [.. (save.Bonds.memorialLinks ?? []).Select(bond => Of(save, bond))];

    public static MemorialLink Of(Save save, MemorialLink kept) => new SchoolBond(save, kept);

    // Without trust and bonds of her own, which she doesn't pass on.
    Character? Alone(ulong id)
    {
        if (save.Cards.Look(id)?.Copy() is not { } girl) return null;
        (girl.NotOwnCharacter, girl.memorialLinks) = (true, []);
        girl.RefreshStatus();
        return girl;
    }
}
