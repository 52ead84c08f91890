namespace Quorvin.Scene;

/// The rows of one skit in order.
public sealed class SkitScriptTable : ICsvConvertable
{
    public List<SkitScript> Scripts { get; } = [];

    public Type ContentType => typeof(SkitScript);

    public void Add(object row)
    {
        if (row is SkitScript script) Scripts.Add(script);
    }

    public void Clear() => Scripts.Clear();
}
