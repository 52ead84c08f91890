using System.Diagnostics.CodeAnalysis;

namespace Quorvin.Engine;

/// Something that others may still refer to after it was destroyed.
public interface ILiving
{
    bool Destroyed { get; }
}

public static class Living
{
    /// Present and not destroyed. Use this instead of a comparison with null, which cannot see a destroyed object.
    public static bool Alive([NotNullWhen(true)] this ILiving? thing) => thing is { Destroyed: false };
}
