namespace Quorvin.Model;

/// What the uniforms of a school are made of, as the art kit names it.
public sealed class SchoolColours
{
    public string palette = "";
    public string badge = "";
}
