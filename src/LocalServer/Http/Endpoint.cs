namespace Quorvin.LocalServer;

/// One method and path, and what the server answers there: a record, or nothing.
public sealed class Endpoint(string method, string path, Func<Call, object?> answer)
{
    public string Method => method;
    public string Path => path;

    /// Anybody may ask, without having logged in.
    public bool IsOpen { get; private set; }

    /// Answers also while the schools can't be opened.
    public bool IsAlwaysOpen { get; private set; }

    /// A change gives the same answer when the request comes again.
    public bool IsKept { get; private set; } = true;

    /// What only the one who asks can know. The answer holds secrets, so it is kept encrypted with this.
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
