using Quorvin.Characters;

namespace Quorvin.Success;

/// A girl among all others, whatever cards there are of her.
public sealed class GirlFace : Component
{
    [Layout] readonly Portrait portrait = null!;
    [Layout] readonly Text girlName = null!;
    [Layout] readonly SceneObject bonusLabel = null!;

    public void Show(Character girl, bool bonus)
    {
        portrait.Shot = portrait.Shot with { Person = PersonIds.Of(girl.CharacterProfileId) };
        girlName.Value = girl.ProfileMaster?.firstName ?? "";
        bonusLabel.Active = bonus;
    }
}
