using Quorvin.Model;

namespace Quorvin.Network;

/// An amount of a material, to be sold or used up.
public sealed class CharacterMaterialParam
{
    public ulong materialId;
    public int amount;

    public static List<CharacterMaterialParam> Of(IEnumerable<CharacterMaterial> materials) =>
        [.. materials.Select(material => new CharacterMaterialParam { materialId = material.id, amount = material.amount })];

    /// Removes it from the player's stacks.
    public static void Take(IEnumerable<CharacterMaterialParam> used)
    {
        foreach (var part in used)
            if (Player.MaterialCharacter.GetMaterialById(part.materialId) is { } held) held.amount = Math.Max(0, held.amount - part.amount);
    }
}
