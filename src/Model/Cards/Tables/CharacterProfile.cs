namespace Quorvin.Model.Master;

/// The girl on a card.
[MasterTable("character_profiles")]
public class CharacterProfile : MasterRecord
{
    /// Girls who have graduated.
    public const int OgSchoolGrade = 4;

    public string lastName = "";
    public string firstName = "";
    public string registeredName = "";
    public string englishLastName = "";
    public string englishFirstName = "";
    public string cvActor = "";
    public int schoolGrade;
    public int schoolClass;
    public int skinColor;
    public string threeSize = "";
    public string birthday = "";
    public string bloodType = "";
    public string interest = "";
    public string dream = "";
    public string description = "";
    public int trustGrowthGroup;
    public bool constancy; // a permanent member of the player's school
    public int priority;
    public int category;
    public int groupId; // profiles of one group are the same girl; 0 for none

    public string FullName => Localize.I.Format("CharacterFullName", lastName, firstName); // the order depends on the language
    public string StackedName => Localize.I.Format("CharacterStackedName", lastName, firstName); // long names on two lines, so that all have the same size
    public string CardName => Localize.I.Format("CharacterCardName", lastName, firstName); // abbreviated if it is too long for a card
    public string MatchName => Localize.I.Format("CharacterMatchName", lastName, firstName); // as used by the match announcer
    public string EnglishFullName => $"{englishLastName} {englishFirstName}";
    public int SchoolGradeAndClass => schoolGrade * 10 + schoolClass;
    public bool IsOg => schoolGrade == OgSchoolGrade;

    /// After a change of language, the old tables are used until the new ones have arrived.
    public bool IsInPlayersLanguage => Localize.I.IsJapanese == description.Any(letter => letter is >= 'ぁ' and <= 'ヿ');

    public bool IsPlayableByCategory() => category is 1 or 2 or 3;
}

public class MasterCharacterProfileController : Table<CharacterProfile>
{
    /// The girls who have cards, the most prominent first.
    public List<CharacterProfile> PlayableCharacterProfiles =>
        [.. ObjectList.Where(profile => profile.IsPlayableByCategory()).OrderByDescending(profile => profile.priority)];

    public List<int> GetSameCharacterProfileIdsByProfileId(int profileId) => Get(profileId) is { groupId: not 0 and var group }
        ? [.. ObjectList.Where(profile => profile.groupId == group).Select(profile => profile.id)]
        : [profileId];

    /// The bonuses that trust adds to her cards.
    public TrustEffect? GetCurrentEffect(int id)
    {
        var profile = Player.CharacterProfiles.GetOrCreateByProfileId(id);
        return GetEffect(id, profile.trustRank, profile.trustLevel);
    }

    public TrustEffect? GetEffect(int id, int rank, int level) => Manager.Master.TrustEffect.Get(id, rank, level);
}
