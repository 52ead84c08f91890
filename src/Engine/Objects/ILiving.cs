using System.Diagnostics.CodeAnalysis;

namespace Quorvin.Engine;

/// Something that others may still refer to after it was destroyed.
public interface ILiving
{
    bool Destroyed { get; }
}

public static class Living
{
    /// Not null and not destroyed. Use this instead of a comparison with null, which doesn't notice a destroyed object.
    public static bool Alive([NotNullWhen(true)] this ILiving? thing) => thing is { Destroyed: false };
}
