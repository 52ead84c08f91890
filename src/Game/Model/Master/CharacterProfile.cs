/*
 * Describes the person behind a character: names, school, looks, tastes and voice actor. Other
 * tables refer to a person by characterProfileId and to a card by characterId, so the two ids must
 * not be mixed up.
 */
namespace Quorvin.Model.Master;

public class CharacterProfile : MasterRecord
{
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
    public bool constancy;
    public int priority;
    public int category;
    public int groupId;
}

public class CharacterProfileContainer : ArrayContainer<CharacterProfile>;
