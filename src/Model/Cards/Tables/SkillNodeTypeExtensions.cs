/*
 * Translates a kind of trust board skill into its category code, its number of slots and its
 * localized name. Code and slots come from the shared constants, the name from the localized
 * texts. Each switch throws for a value it doesn't know, so a new kind has to be added to all
 * three.
 */
namespace Quorvin.Model.Master;

public static class SkillNodeTypeExtensions
{
    public static int ToSkillCategoryType(this SkillNodeType skillNodeType)
    {
        // Read on each call, so the result follows what SharedConstants.I holds at that moment.
        var codes = SharedConstants.I.trustNode.skillCategoryType;
        return skillNodeType switch
        {
            SkillNodeType.CharacterSkill => codes.characterSkill,
            SkillNodeType.CaptainSkill => codes.captainSkill,
            _ => throw new ArgumentOutOfRangeException(nameof(skillNodeType), skillNodeType, null),
        };
    }

    /// How many different skills a girl can have.
    public static int ToSkillSlot(this SkillNodeType skillNodeType)
    {
        var slots = SharedConstants.I.trustNode.skillSlot;
        return skillNodeType switch
        {
            SkillNodeType.CharacterSkill => slots.characterSkill,
            SkillNodeType.CaptainSkill => slots.captainSkill,
            _ => throw new ArgumentOutOfRangeException(nameof(skillNodeType), skillNodeType, null),
        };
    }

    /// <summary>
    /// The switch picks the key first, so an unknown kind throws before any text is looked up.
    /// </summary>
    public static string ToSkillCategoryLocalize(this SkillNodeType skillNodeType) => Localize.I.Get(skillNodeType switch
    {
        SkillNodeType.CharacterSkill => "TrustCharacterSkill",
        SkillNodeType.CaptainSkill => "TrustCaptainSkill",
        _ => throw new ArgumentOutOfRangeException(nameof(skillNodeType), skillNodeType, null),
    });
}
