namespace Quorvin.Model;

/// Who somebody is where she may only play like her card.
public static class CharacterIdentity
{
    /// The card of the girl herself.
    public static Master.Character? OwnCard(this ICharacter character) =>
        character.CharacterMaster is { } played && played.characterProfileId == character.CharacterProfileId ? played : character.SkinCharacter;
}
