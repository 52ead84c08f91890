namespace Quorvin.LocalServer;

public sealed partial class Save
{
    public User User => documents.Get<User>("user");
    public Cards Cards { get; } = new(documents, "card/");
    public Cards Reserve { get; } = new(documents, "reserve/");

    /// The types of the cards that have left the school.
    internal OwnedIds FormerCards => documents.Get<OwnedIds>("former-cards");

    /// The types of all cards that the school has or had.
    internal IEnumerable<int> EverInClub =>
        Cards.All.Concat(Reserve.All).Select(card => card.characterId).Concat(documents.Look<OwnedIds>("former-cards")?.ids ?? []).Distinct();

    public PlayerItem Items => documents.Get<PlayerItem>("items");
    public PlayerMaterialCharacter Materials => documents.Get<PlayerMaterialCharacter>("materials");
    public PlayerCharacterProfiles Profiles => documents.Get<PlayerCharacterProfiles>("profiles");
    public PlayerBuddyAchievement Achievements => documents.Get<PlayerBuddyAchievement>("achievements");
    internal PlayerBuddies Pairs => documents.Get<PlayerBuddies>("pairs");
    internal DrillState Drills => documents.Get<DrillState>("drills");
    public PlayerEmblem Emblems => documents.Get<PlayerEmblem>("emblems");
    public PlayerUnlockTactics Tactics => documents.Get<PlayerUnlockTactics>("tactics");
    public Team Team => documents.Get<Team>("order");
    public PolicyNote PolicyNote => documents.Get<PolicyNote>("policy");
    public Mypage Mypage => documents.Get<Mypage>("mypage");
    internal TutorialState Tutorial => documents.Get<TutorialState>("tutorial");

    /// Finds the collection that contains the card. Refuses the request when the school doesn't have it.
    internal Cards PlaceOf(ulong id) => Cards.Look(id) != null ? Cards : Reserve.Look(id) != null ? Reserve : throw new Refusal(Reason.UnknownCard);

    /// Creates the data of a new school. In most cases the tutorial comes first.
    internal void Begin(NewPlayer start, bool finished, long now)
    {
        Login.founded = now;
        if (finished) Tutorial.tutorial = start.tutorial;
        (start.user.id, start.user.actUpdatedAt) = ((ulong)Account, now);
        documents.Set("user", start.user);
        documents.Set("items", new PlayerItem { items = start.items });
        documents.Set("materials", new PlayerMaterialCharacter { materials = start.materials });
        documents.Set("profiles", new PlayerCharacterProfiles { characterProfiles = start.characterProfiles });
        documents.Set("epithets", new OwnedIds { ids = [.. start.epithets] });
        documents.Set("order", start.order);
        documents.Set("policy", start.policyNote);
        documents.Set("mypage", start.mypage);
        foreach (var card in start.characters) Cards.Add(card);
    }
}
