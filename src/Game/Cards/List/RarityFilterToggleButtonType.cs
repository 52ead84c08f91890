/*
 * Binds the generic toggle type to RarityEnum and adds nothing else.
 */
namespace Quorvin.Scene.CharacterList;

public sealed class RarityFilterToggleButtonType : ToggleButtonType<RarityEnum>;
