namespace Quorvin.Model;

/// The stacks of material cards. After the first list of a session the client keeps count by itself.
public class PlayerMaterialCharacterController : PlayerModelController<PlayerMaterialCharacter>
{
    /// The player has a card of a kind that she had none of.
    public Action<CharacterMaterial>? OnAdded { get; set; }

    public List<CharacterMaterial> Materials => Data?.materials ?? [];

    public override bool IsValid() => Data?.materials != null;

    public CharacterMaterial? GetMaterialById(ulong id) => Materials.Find(material => material.id == id);

    public CharacterMaterial? GetMaterialByCharacterId(int id) => Materials.Find(material => material.characterId == id);

    public override void Set(PlayerMaterialCharacter? materialData, bool forceNotify = false)
    {
        if (!IsValid() || forceNotify) base.Set(materialData, forceNotify);
    }

    /// Takes over a stack from an answer of the server. One that the client has begun gets its id.
    public void Replace(CharacterMaterial material)
    {
        var held = GetMaterialById(material.id) ?? Materials.Find(stack => stack.id == 0 && stack.characterId == material.characterId);
        if (held != null) (held.id, held.amount) = (material.id, material.amount);
        else Append(material);
    }

    public void Add(int characterId, int amount)
    {
        var material = GetMaterialByCharacterId(characterId) ?? Append(new() { characterId = characterId });
        material?.Increment(amount);
    }

    CharacterMaterial? Append(CharacterMaterial material)
    {
        if (!IsValid())
        {
            Log.Error("The materials aren't here yet");
            return null;
        }
        Materials.Add(material);
        OnAdded?.Invoke(material);
        return material;
    }
}
