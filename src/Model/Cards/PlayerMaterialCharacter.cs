/*
 * Holds the stacks of materials, where a null list means "not loaded", unlike an empty one.
 */
namespace Quorvin.Model;

public class PlayerMaterialCharacter
{
    public List<CharacterMaterial>? materials;
}
