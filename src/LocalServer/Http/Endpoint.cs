namespace Quorvin.LocalServer;

/// A method and path, with the code that answers it: with a record, or without content.
public sealed class Endpoint(string method, string path, Func<Call, object?> answer)
{
    public string Method => method;
    public string Path => path;

    /// Needs no login.
    public bool IsOpen { get; private set; }

    /// Works even if the schools can't be opened.
    public bool IsAlwaysOpen { get; private set; }

    /// If a request with changes is repeated, it gets the same answer.
    public bool IsKept { get; private set; } = true;

    /// A secret that only the sender knows. The answer contains secrets, so it is stored encrypted with this key.
    public Func<Call, string>? Key { get; private set; }

    public object? Answer(Call call) => answer(call);

    public Endpoint Open()
    {
        IsOpen = true;
        return this;
    }

    public Endpoint AlwaysOpen()
    {
        IsAlwaysOpen = true;
        return Open();
    }

    public Endpoint Fresh()
    {
        IsKept = false;
        return this;
    }

    public Endpoint Secret(Func<Call, string> key)
    {
        Key = key;
        return this;
    }
}
