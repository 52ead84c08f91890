namespace Quorvin.Scene.CharacterList;

/// Tells which value the toggle beside it stands for.
public abstract class ToggleButtonType<T> : Component where T : struct, Enum
{
    [Layout] readonly T type;

    public T Type => type;
}
