namespace Quorvin.Model;

public class PlayerCharacterController : PlayerModelController<PlayerCharacter>
{
    readonly CardList byId = new();

    // New tables may change the values of every card.
    public PlayerCharacterController() =>
        Manager.Master.OnAssetBundleUpdated += () => Characters.Concat(Player.Warehouses.Characters).ToList().ForEach(card => card.Renew());

    public List<Character> Characters => Data?.characters ?? [];

    public override bool IsValid() => Data?.characters != null;

    public Character? GetCharacterById(ulong id) => Data?.characters is { } cards ? byId.Find(cards, id) : null;

    /// In the given order, with null for cards that the player doesn't own.
    public IEnumerable<Character?> GetCharacterByIdKeepOrder(IEnumerable<ulong> ids) => ids.Select(GetCharacterById);

    public List<Character> GetCharactersByProfileId(int id) => Characters.FindAll(character => character.CharacterProfileId == id);

    /// With any of her cards.
    public bool HasGirl(int profileId) => Characters.Exists(card => card.CharacterProfileId == profileId);

    /// The rarity of a girl's best card. Null if the club has none.
    public RarityEnum? BestRarityOf(int profileId) => GetCharactersByProfileId(profileId).Select(card => (RarityEnum?)card.Rarity).Max();

    /// Cards that can be trained. Girls who are away at another school can't.
    public List<Character> Trainable => Characters.FindAll(card => card.CharacterMaster?.IsMaterial() == false && !card.IsInPractice());

    /// The girl whose training helps the team most, with the club's current supplies. Girls on the bench would cost more than they bring.
    public Character? NextToTrain() => Player.Team.GetTeamCharacters()
        .Where(cell => cell.Plays).Select(cell => cell.Character).OfType<Character>()
        .Select(girl => (Girl: girl, Next: girl.NextGrowth))
        .Where(choice => choice.Next != null)
        .OrderByDescending(choice => choice.Next!.Step == GrowthStep.Awakening).ThenByDescending(choice => Player.Team.GainBy(choice.Next!.After))
        .FirstOrDefault().Girl;

    /// The strongest player with a talent that can be raised at once.
    public Character? NextForTalents() => Player.Team.GetTeamCharacters().Where(cell => cell.Plays).Select(cell => cell.Character).OfType<Character>()
        .Where(girl => girl.CanRaiseTalent).MaxBy(girl => girl.Evaluation.EvaluationScoreRaw);

    /// A girl who can still reach a higher level: the one who gains most or, if nobody gains much, the strongest, from the line-up if possible.
    public Character? NextForLevels() => NextToTrain() is { NextStep: GrowthStep.Training } girl && !girl.IsMaxLevel() ? girl
        : Trainable.Where(girl => !girl.IsMaxLevel()).OrderByDescending(girl => girl.IsInTeamOrder())
            // her better card plays
            .ThenBy(girl => Player.Team.GetCharactersInOrder().Exists(member => member.CharacterProfileId == girl.CharacterProfileId))
            .ThenByDescending(girl => girl.Evaluation.EvaluationScoreRaw).FirstOrDefault();

    /// The member of the line-up who is closest to her awakening. Girls who lack nothing for it come first, then those who play.
    public Character? NextToAwake() => Player.Team.GetTeamCharacters().Where(cell => cell.Character?.Goal != null)
        .MaxBy(cell => (cell.Character!.Goal!.Share >= 1, cell.Plays, cell.Character.Goal.Share))?.Character;

    /// Duplicates that can raise her limits. They are untrained and not needed elsewhere.
    public List<Character> BreakersOf(Character girl) => girl.Excesses.IsMax() ? []
        : Characters.FindAll(card => card.id != girl.id && card.exp == 0 && girl.CanExcess(card) && PlayerClubLife.I.HoldOn(card) == Hold.None);

    /// Those of the cards, in the club or its reserve, that are cheap, unneeded duplicates.
    /// Duplicates of girls in the line-up are kept, because they can raise limits.
    public List<Character> SparesAmong(List<Character> cards)
    {
        var growing = Characters.Where(card => card.IsInTeamOrder() && !card.Excesses.IsMax()).Select(card => card.CharacterMaster?.groupId).ToHashSet();
        return DoublesAmong(cards).FindAll(card => card.Rarity < RarityEnum.SSR && !growing.Contains(card.CharacterMaster?.groupId));
    }

    /// Those of the cards that are untrained, unused duplicates.
    public List<Character> DoublesAmong(List<Character> cards)
    {
        return [.. Characters.Union(cards).GroupBy(card => card.CharacterMaster?.groupId)
            .SelectMany(group => group.OrderByDescending(card => card.Rarity).ThenBy(IsDouble).Skip(1).Where(IsDouble))
            .OrderBy(card => card.Rarity)];

        bool IsDouble(Character card) => card is { exp: 0, Rarity: <= RarityEnum.SSR } && card.Excesses.Count() == 0
            && PlayerClubLife.I.MayLeave(card) && !card.IsInSuccessOrder() && cards.Contains(card);
    }

    public bool Any(Predicate<Character> predicate) => Characters.Exists(predicate);

    /// Also removes their links. The linked girls are released.
    public void Remove(ulong id)
    {
        Characters.RemoveAll(character => character.id == id);
        Player.MemorialLink.Data?.memorialLinks?.RemoveAll(link => link.userCharacterId == id);
    }

    public bool CanGetCharacter(int capacity) => Characters.Count < capacity;

    public bool CanScoutCharacter(int scoutCharacterCount) => Characters.Count + scoutCharacterCount <= SharedConstants.I.user.characterCapacity.max;

    /// Replaces cards with those from an answer of the server. Cards that were raised no longer count as new.
    public void Update(IEnumerable<Character> characters)
    {
        if (!IsValid()) return;
        var updated = characters.ToList();
        var ids = updated.Select(character => character.id).ToHashSet();
        Characters.RemoveAll(character => ids.Contains(character.id));
        Characters.AddRange(updated);
        foreach (ulong id in ids) Player.MemorialLink.Follow(id);
        PlayerCharacter.newCharacter.SetIds(PlayerCharacter.newCharacter.CharacterIds().Except(ids));
    }

    /// Marks added cards as new. The first list of a session marks nothing.
    public override void Set(PlayerCharacter? characterData, bool forceNotify = false)
    {
        var known = Data?.characters?.Select(character => character.id).ToHashSet();
        base.Set(characterData, forceNotify);
        if (known == null || characterData?.characters == null) return;
        var added = characterData.characters.Select(character => character.id).Where(known.Add).ToList();
        if (added.Count > 0) PlayerCharacter.newCharacter.Add(added);
    }

    /// The cards whose pictures are needed: the player's own, and for UR cards also those from before the awakening and the chosen pictures.
    public IEnumerable<int> GetNeedAssetDownloadCharacters()
    {
        var highest = Characters.Where(character => character.Rarity == RarityEnum.UR).SelectMany(character =>
            new[] { Manager.Master.Character.GetCharacterBeforeAwake(character.characterId)?.id ?? 0, character.skinCharacterId });
        return Characters.Select(character => character.characterId).Concat(highest.Where(id => id > 0)).Distinct();
    }
}
