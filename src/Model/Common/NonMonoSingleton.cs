namespace Quorvin;

/// An object of which there is one, made at its first use.
public abstract class NonMonoSingleton<T> where T : NonMonoSingleton<T>, new()
{
    static readonly PerWorld<T> Instance = new(() => new());

    public static T I => Instance.Value;
}
