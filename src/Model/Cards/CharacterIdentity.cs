namespace Quorvin.Model;

/// The identity of a girl, who may have the values of another girl's card.
public static class CharacterIdentity
{
    /// A card of the girl herself.
    public static Master.Character? OwnCard(this ICharacter character) =>
        character.CharacterMaster is { } played && played.characterProfileId == character.CharacterProfileId ? played : character.SkinCharacter;
}
