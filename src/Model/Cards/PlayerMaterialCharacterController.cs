namespace Quorvin.Model;

/// The stacks of materials. After the first list of a session, the client updates the amounts itself.
public class PlayerMaterialCharacterController : PlayerModelController<PlayerMaterialCharacter>
{
    /// Raised when the player gets the first card of a kind.
    public Action<CharacterMaterial>? OnAdded { get; set; }

    public List<CharacterMaterial> Materials => Data?.materials ?? [];

    public override bool IsValid() => Data?.materials != null;

    public CharacterMaterial? GetMaterialById(ulong id) => Materials.Find(material => material.id == id);

    public CharacterMaterial? GetMaterialByCharacterId(int id) => Materials.Find(material => material.characterId == id);

    public override void Set(PlayerMaterialCharacter? materialData, bool forceNotify = false)
    {
        if (!IsValid() || forceNotify) base.Set(materialData, forceNotify);
    }

    /// Applies a stack from an answer of the server. A stack that the client has created gets its id.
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
