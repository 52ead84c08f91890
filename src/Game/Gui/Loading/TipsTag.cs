namespace Quorvin.GUI;

/// Names the loading tips that suit a screen: "common", "character", "match" or "success".
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TipsTag(string tag) : Attribute
{
    public string Tag => tag;
}
