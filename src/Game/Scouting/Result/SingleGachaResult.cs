using Quorvin.Characters;
using Quorvin.Model;

namespace Quorvin.GUI;

/// One of those who have come, large and in full.
public sealed class SingleGachaResult : Component
{
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject newIcon = null!;
    [Layout] readonly Text characterName = null!, characterClassName = null!, words = null!;

    public void SetCharacter(ICharacter character)
    {
        if (character.CharacterMaster is not { } card || card.IsMaterial() || card.GetCharacterProfile() is not { } profile) return;
        figure.Shot = card.Arriving();
        rarity.Rarity = character.Rarity;
        position.Position = (Position.Index)card.thumbnailPrimaryPosition;
        newIcon.Active = character is Character { isNew: true };
        characterName.Value = profile.FullName;
        characterClassName.Value = card.asKnownAs;
        words.Value = profile.description;
    }
}
