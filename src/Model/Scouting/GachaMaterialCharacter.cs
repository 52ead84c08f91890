namespace Quorvin.Model;

/// A drawn card that is only a material.
public class GachaMaterialCharacter
{
    public ulong id;
    public int characterId;

    public CharacterMaterial ToCharacterMaterial() => new() { id = id, characterId = characterId, amount = 1 };
}
