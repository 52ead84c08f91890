namespace Quorvin.Engine;

/// Reads a value regularly and reports changes. The first value counts as a change.
sealed class Watch<T>(Func<T> look, Action<T> changed)
{
    T last = default!;
    bool looked;

    public void Look()
    {
        var value = look();
        if (looked && Same(value, last)) return;
        (last, looked) = (value, true);
        changed(value);
    }

    // Player records have no value equality, but other classes might.
    static bool Same(T a, T b) =>
        typeof(T).IsValueType || typeof(T) == typeof(string) ? EqualityComparer<T>.Default.Equals(a, b) : ReferenceEquals(a, b);
}
