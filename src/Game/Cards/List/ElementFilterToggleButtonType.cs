/*
 * Binds the generic toggle button to Element and adds no behaviour of its own.
 */
using Quorvin.Model.Enum;

namespace Quorvin.Scene.CharacterList;

public sealed class ElementFilterToggleButtonType : ToggleButtonType<Element>;
