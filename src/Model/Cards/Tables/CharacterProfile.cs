namespace Quorvin.Model.Master;

/// The girl behind her cards.
[MasterTable("character_profiles")]
public class CharacterProfile : MasterRecord
{
    /// Girls who have left school.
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
    public bool constancy; // a regular of the player's own school
    public int priority;
    public int category;
    public int groupId; // profiles of one group are the same girl; 0 for none

    public string FullName => Localize.I.Format("CharacterFullName", lastName, firstName); // each language has its own order
    public string StackedName => Localize.I.Format("CharacterStackedName", lastName, firstName); // long ones on two lines, so that all are equally large
    public string CardName => Localize.I.Format("CharacterCardName", lastName, firstName); // a card has no room for long ones
    public string MatchName => Localize.I.Format("CharacterMatchName", lastName, firstName); // as the announcer calls her
    public string EnglishFullName => $"{englishLastName} {englishFirstName}";
    public int SchoolGradeAndClass => schoolGrade * 10 + schoolClass;
    public bool IsOg => schoolGrade == OgSchoolGrade;

    /// After a change of language the old tables are still here until the new ones have come.
    public bool IsInPlayersLanguage => Localize.I.IsJapanese == description.Any(letter => letter is >= 'ぁ' and <= 'ヿ');

    public bool IsPlayableByCategory() => category is 1 or 2 or 3;
}

public class MasterCharacterProfileController : Table<CharacterProfile>
{
    /// The girls who play, the most prominent first.
    public List<CharacterProfile> PlayableCharacterProfiles =>
        [.. ObjectList.Where(profile => profile.IsPlayableByCategory()).OrderByDescending(profile => profile.priority)];

    public List<int> GetSameCharacterProfileIdsByProfileId(int profileId) => Get(profileId) is { groupId: not 0 and var group }
        ? [.. ObjectList.Where(profile => profile.groupId == group).Select(profile => profile.id)]
        : [profileId];

    /// What the player's trust in her adds to her cards.
    public TrustEffect? GetCurrentEffect(int id)
    {
        var profile = Player.CharacterProfiles.GetOrCreateByProfileId(id);
        return GetEffect(id, profile.trustRank, profile.trustLevel);
    }

    public TrustEffect? GetEffect(int id, int rank, int level) => Manager.Master.TrustEffect.Get(id, rank, level);
}
