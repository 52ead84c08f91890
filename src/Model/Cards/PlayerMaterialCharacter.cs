namespace Quorvin.Model;

public class PlayerMaterialCharacter
{
    public List<CharacterMaterial>? materials;

    public int AmountByCharacterId(int id) => materials?.Find(material => material.characterId == id)?.amount ?? 0;
}
