namespace Quorvin.LocalServer;

public sealed partial class Save
{
    public User User => documents.Get<User>("user");
    public Cards Cards { get; } = new(documents, "card/");
    public Cards Reserve { get; } = new(documents, "reserve/");

    /// The kinds of the cards that have gone for good.
    internal OwnedIds FormerCards => documents.Get<OwnedIds>("former-cards");

    /// The kinds of all cards that the school has or had.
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

    /// Where the school has the card. Refuses the request when it has no such card.
    internal Cards PlaceOf(ulong id) => Cards.Look(id) != null ? Cards : Reserve.Look(id) != null ? Reserve : throw new Refusal(Reason.UnknownCard);

    /// Gives a new school what it begins with. Most have the tutorial still before them.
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
