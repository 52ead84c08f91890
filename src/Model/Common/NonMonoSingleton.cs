namespace Quorvin;

/// A single object that is created on first use.
public abstract class NonMonoSingleton<T> where T : NonMonoSingleton<T>, new()
{
    static readonly PerWorld<T> Instance = new(() => new());

    public static T I => Instance.Value;
}
