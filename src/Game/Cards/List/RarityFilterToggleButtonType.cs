using Quorvin.Model;

namespace Quorvin.Scene.CharacterList;

public sealed class RarityFilterToggleButtonType : ToggleButtonType<RarityEnum>;
