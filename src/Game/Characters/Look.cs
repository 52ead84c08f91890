namespace Quorvin.Characters;

/// The parts and palettes that a person wears, by their names in the kit. Arms is her pose when she
/// introduces herself, Proud the one on rarer cards. Ease is her pose where "rest" is requested.
public sealed record Look(
    string Head, string Back, string Front, string Eyes, string Brows, string Mouth, string Cheeks,
    string Hair, string Eye, string Skin, string Accent, string Arms, string[] Accessories, string? Ease = null, string? Proud = null,
    Features? Features = null);
