/*
 * Turns a row's type text into a PolicyType, which decides how value is read: Fits compares it
 * with a girl, and PolicyName puts it into words for the player. A new type needs a case in both
 * switches, or it fits everyone and has no name.
 */
namespace Quorvin.Model.Master;

/// A condition of a scouting slip for girls who can be invited.
[MasterTable("adventure_scout_policies")]
public class AdventureScoutPolicy : MasterRecord
{
    public enum PolicyType { Unknown, Element, CharacterProfile, ThumbnailPrimaryPosition, BaseRarity, SchoolGrade }

    /// <summary>
    /// The school grade that PolicyName shows with a text of its own instead of a number.
    /// </summary>
    const int Graduate = 4;

    public string type = "";
    public int value;

    public PolicyType Type => TryParseToPolicyType(type, out var parsed) ? parsed : PolicyType.Unknown;

    public static bool TryParseToPolicyType(string origin, out PolicyType policyType)
    {
        // Only the part after the last "::" counts, so "A::B::Element" is read as Element.
        string name = origin.Split("::")[^1];
        policyType = EnumNames.Read(name, PolicyType.Unknown);
        // Unknown is also the fallback for failures, so it counts as parsed only when the text
        // really says so.
        return policyType != PolicyType.Unknown || name == nameof(PolicyType.Unknown);
    }

    /// <summary>
    /// BaseRarity is an upper limit: a value of 3 admits 3 and below. The other types need an exact
    /// match, and a missing master row never matches a position or school grade.
    /// </summary>
    public bool Fits(Model.Character girl) => Type switch
    {
        PolicyType.Element => girl.CharacterMaster?.Element == Character.IntToElement(value),
        PolicyType.CharacterProfile => girl.CharacterProfileId == value,
        PolicyType.ThumbnailPrimaryPosition => (int?)girl.CharacterMaster?.MainPosition == value,
        PolicyType.BaseRarity => (int)girl.BaseRarity <= value,
        PolicyType.SchoolGrade => girl.ProfileMaster?.schoolGrade == value,
        _ => true,
    };

    public string PolicyName => Type switch
    {
        PolicyType.Element => Localize.I.Get($"Element{value}"),
        PolicyType.CharacterProfile => Manager.Master.CharacterProfile.Get(value)?.FullName ?? "",
        PolicyType.ThumbnailPrimaryPosition => Character.ThumbnailPrimaryPositionName(value),
        PolicyType.BaseRarity => Localize.I.Format("OrivelleAdventureMapScoutPolicyBaseRarity", Localize.I.Get($"Rarity{value}")),
        PolicyType.SchoolGrade => value == Graduate ? Localize.I.Get("Og") : Localize.I.Format("SchoolGradeFormat", value),
        _ => "",
    };
}
