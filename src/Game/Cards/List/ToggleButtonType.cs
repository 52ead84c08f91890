namespace Quorvin.Scene.CharacterList;

/// Tells for which value the toggle beside it stands.
public abstract class ToggleButtonType<T> : Component where T : struct, Enum
{
    [Layout] readonly T type;

    public T Type => type;
}
