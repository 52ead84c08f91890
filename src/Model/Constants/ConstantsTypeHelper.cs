/*
 * Turns the server's type numbers into localized names and tells which statuses are shown as
 * letters. The numbers are fields of a record filled at run time, so they can't be switch labels;
 * each method compares the value with one field after another, and the first match wins. The
 * record must be filled before use: in a blank StatusType every field is 0, so 0 would resolve to
 * "Meet". A new status needs a branch in GetName and, if it is shown as a letter, a term in
 * IsAlphabetValue.
 */
namespace Quorvin.Model.Constants;

/// The names for the server's type numbers.
public static class ConstantsTypeHelper
{
    /// Empty for an unknown number.
    public static string GetName(this StatusType types, int value) => Localize.I.Get(
        value == types.meet ? "Meet"
        : value == types.power ? "Power"
        : value == types.agility ? "Agility"
        : value == types.defence ? "Defence"
        : value == types.ballSpeed ? "BallSpeed"
        : value == types.control ? "Accuracy"
        : value == types.stamina ? "Stamina"
        : value == types.throwing ? "Throwing"
        : value == types.baseStealing ? "BaseStealing"
        : value == types.baseRunning ? "BaseRunning"
        : value == types.leadership ? "Leadership"
        : value == types.resiliency ? "Resiliency"
        : value == types.stretch ? "Stretch"
        : value == types.sharpness ? "Sharpness"
        : value == types.quick ? "Quick"
        : value == types.willpower ? "Willpower"
        : value == types.durability ? "Durability"
        : value == types.lucky ? "Lucky"
        : value == types.intelligence ? "Intelligence"
        : value == types.skillGradeRank ? "SkillGrade"
        : value == types.trustRank ? "TrustRank"
        : value == types.trustLevel ? "TrustLevel"
        : "");

    /// Whether the value is shown as a letter from G to S.
    public static bool IsAlphabetValue(this StatusType types, int value) =>
        value == types.willpower || value == types.durability || value == types.lucky || value == types.intelligence || value == types.throwing
        || value == types.baseRunning || value == types.baseStealing || value == types.leadership || value == types.resiliency
        || value == types.stretch || value == types.sharpness || value == types.quick || value == types.skillGradeRank;

    /// <summary>
    /// Works like the overload for statuses, with its own numbers: the type of the record picks the
    /// overload, so the same value can mean different things in each. The keys needn't match the
    /// field names, as profileId gives "Profile".
    /// </summary>
    public static string GetName(this AttributeType types, int value) => Localize.I.Get(
        value == types.rarity ? "Rarity"
        : value == types.throwingHand ? "ThrowingHand"
        : value == types.battingHand ? "BattingHand"
        : value == types.schoolGrade ? "SchoolGrade"
        : value == types.schoolGradeAndClass ? "SchoolGradeAndClass"
        : value == types.element ? "Element"
        : value == types.profileId ? "Profile"
        : "");
}
