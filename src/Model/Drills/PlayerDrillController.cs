namespace Quorvin.Model;

/// The fields of the school, and the girls who can practice there. A girl who practices with one card can't use her others.
public class PlayerDrillController : PlayerModelController<PlayerDrill>
{
    const string TutorialKey = "DrillTutorial";

    List<DrillField> Fields => Data?.drillFields ?? [];
    IEnumerable<DrillField> FreeFields => Fields.Where(ground => ground.drill is { Started: false });

    /// A drill is over, or no girl is practicing.
    public bool CallsPlayer => Fields.Exists(ground => ground.drill is { Started: true, Finished: true })
        || FreeFields.Any() && !Fields.Exists(ground => ground.drill is { Started: true });

    /// The player hasn't seen the explanation yet.
    public bool NeedTutorial
    {
        get => Preferences.GetInt(TutorialKey) > 0;
        set => Preferences.SetFlag(TutorialKey, value);
    }

    public DrillField? Get(int drillFieldId) => Fields.Find(field => field.drillFieldId == drillFieldId);

    public bool IsInDrillCharacters(ulong characterId) =>
        Fields.Exists(field => field.drill is { Started: true } drill && drill.userCharacterIds.Contains(characterId));

    public bool HasRoomFor(Character girl) => Fields.Exists(ground => ground.HasRoom) && WaitingCharacters().Exists(card => card.id == girl.id);

    /// Cards that can practice on a field.
    public List<Character> WaitingCharacters()
    {
        if (!IsValid()) return [];
        var busy = Fields.SelectMany(field => field.drill?.DrillCharacters ?? []).Select(character => character.CharacterProfileId).ToHashSet();
        return Player.Character.Characters.FindAll(character => !busy.Contains(character.CharacterProfileId) && !character.IsInPractice());
    }

    /// <param name="isConstancy">Girls of the school; otherwise visitors.</param>
    public List<Character> WaitingCharacters(bool isConstancy) => WaitingCharacters().FindAll(character => character.ProfileMaster?.constancy == isConstancy);

    public IEnumerable<int> WaitingCharacterProfileIdList(bool isConstancy) =>
        WaitingCharacters(isConstancy).Select(character => character.CharacterProfileId).Distinct();

    /// Cards that can go to another school.
    public List<Character> WaitingCharactersForParticipation() =>
        Player.Character.Characters.FindAll(character => !IsInDrillCharacters(character.id) && !character.IsInPractice());

    /// Suggests girls for each free field, without using any twice. Pairs who still have a story to unlock come first.
    /// <param name="cacheCharacterDic">The last members on each field, who are used again if possible.</param>
    public Dictionary<int, List<ICharacter>> RecommendCharacters(Dictionary<int, List<Character>>? cacheCharacterDic)
    {
        var (last, pool, recommended) = (cacheCharacterDic ?? [], WaitingCharacters(), new Dictionary<int, List<ICharacter>>());
        foreach (var field in FreeFields.OrderByDescending(field => last.ContainsKey(field.drillFieldId))
            .ThenByDescending(field => field.drill!.DrillMaster?.rarity))
        {
            List<Character> members;
            if (last.TryGetValue(field.drillFieldId, out var former))
            {
                List<ulong> order = former.ConvertAll(character => character.id);
                members = [.. field.RecommendCharacters(pool.FindAll(character => order.Contains(character.id)), null)
                    .OrderBy(character => order.IndexOf(character.id))];
            }
            else members = PairFirst(field.RecommendCharacters(pool, null));
            recommended[field.drillFieldId] = [.. members];
            pool.RemoveAll(character => members.Exists(member => member.CharacterProfileId == character.CharacterProfileId));
        }
        return recommended;
    }

    /// A girl who is waiting although she has a higher rarity and a lower level than one of the last members.
    public List<Character> KeptWaiting(Dictionary<int, List<Character>> last)
    {
        List<Character> next = MembersOf(RecommendCharacters(last)), best = MembersOf(RecommendCharacters(null));
        return best.FindAll(girl => !next.Exists(member => member.CharacterProfileId == girl.CharacterProfileId)
            && next.Exists(member => member.BaseRarity < girl.BaseRarity && member.level > girl.level));

        static List<Character> MembersOf(Dictionary<int, List<ICharacter>> fields) => [.. fields.Values.SelectMany(members => members).OfType<Character>()];
    }

    static List<Character> PairFirst(List<Character> members)
    {
        var pair = DrillField.RecommendPairDrillProfileIds([.. members.Where(member => member.ProfileMaster is { constancy: true })
            .Select(member => member.CharacterProfileId).Distinct()]);
        return [.. members.OrderByDescending(member => pair.Contains(member.CharacterProfileId))];
    }
}
