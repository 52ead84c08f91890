namespace Quorvin.Model;

public class PlayerMemorialLinkController : PlayerModelController<PlayerMemorialLink>
{
    /// Increases with every change, for screens that show links.
    public int Updated { get; set; }

    List<MemorialLink> Links => Data?.memorialLinks ?? [];

    /// The skills and the linked cards may have changed.
    public override void Set(PlayerMemorialLink? data, bool forceNotify = false)
    {
        var before = Links;
        base.Set(data, forceNotify);
        foreach (ulong id in before.Concat(Links).Select(link => link.userCharacterId).Distinct()) Player.Character.GetCharacterById(id)?.Renew();
        Updated++;
    }

    /// Links with photos come last.
    public IEnumerable<MemorialLink> GetMemorialLinkByCharacterId(ulong characterId)
    {
        var bonds = Links.FindAll(link => link.userCharacterId == characterId);
        return bonds.Count < 2 ? bonds : bonds.OrderBy(link => link.IsPhotoLink);
    }

    public MemorialLink? GetById(ulong id) => Links.Find(link => link.id == id);

    public MemorialLink? GetByCharacterMemorialLinkId(int id, ulong? baseCharacterId = null) =>
        Links.Find(link => link.characterMemorialLinkId == id && (baseCharacterId == null || link.userCharacterId == baseCharacterId));

    /// The link through which a card supports another one.
    public MemorialLink? GetByLinkCharacterId(ulong linkCharacterId) => Links.Find(link => link.LinkUserCharacterId == linkCharacterId);

    public MemorialLink? GetByPhotoId(ulong memorialPhotoId) => Links.Find(link => link.IsPhotoLink && link.userMemorialPhotoId == memorialPhotoId);

    /// Applies a link from an answer of the server.
    public void Update(MemorialLink? newLink)
    {
        if (Data?.memorialLinks == null || newLink == null) return;
        var held = GetById(newLink.id);
        if (held != null) held.Sync(newLink);
        else Links.Add(newLink);
        // A new link with a card is still empty.
        if (held != null || newLink.IsPhotoLink) OnUpdate(newLink.BaseCharacter);
        else Updated++;
    }

    public void OnUpdate(Character? character)
    {
        character?.RefreshStatus();
        character?.Evaluation.ReCalculate();
        Updated++;
    }

    /// A card has changed, so the effects of its link change, too.
    public void Follow(ulong linkCharacterId)
    {
        if (GetByLinkCharacterId(linkCharacterId) is not { } link) return;
        link.CheckExcessAndRefreshLevel();
        OnUpdate(link.BaseCharacter);
    }

    public void RemoveLinkAll(ulong characterId) => Remove(characterId, link => true);

    public void RemovePhotoLink(ulong characterId) => Remove(characterId, link => link.IsPhotoLink);

    void Remove(ulong characterId, Predicate<MemorialLink> which)
    {
        if (Data?.memorialLinks == null) return;
        Links.RemoveAll(link => link.userCharacterId == characterId && which(link));
        OnUpdate(Player.Character.GetCharacterById(characterId));
    }
}
