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
    public string CardName => Localize.I.Format("CharacterCardName", lastName, firstName); // a card has no room for long ones
    public string EnglishFullName => $"{englishLastName} {englishFirstName}";
    public int SchoolGradeAndClass => schoolGrade * 10 + schoolClass;
    public bool IsOg => schoolGrade == OgSchoolGrade;

    public bool IsPlayableByCategory() => category is 1 or 2 or 3;
}
