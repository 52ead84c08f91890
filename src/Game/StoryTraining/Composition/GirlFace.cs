/*
 * Fills a list entry with a girl's portrait, first name and bonus label.
 */
using Quorvin.Characters;

namespace Quorvin.Success;

/// A girl in a list, regardless of her cards.
public sealed class GirlFace : Component
{
    [Layout] readonly Portrait portrait = null!;
    [Layout] readonly Text girlName = null!;
    [Layout] readonly SceneObject bonusLabel = null!;

    public void Show(Character girl, bool bonus)
    {
        // Only the person is replaced; the rest of the shot stays as the layout set it.
        portrait.Shot = portrait.Shot with { Person = PersonIds.Of(girl.CharacterProfileId) };
        girlName.Value = girl.ProfileMaster?.firstName ?? "";
        bonusLabel.Active = bonus;
    }
}
