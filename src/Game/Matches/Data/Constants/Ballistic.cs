namespace Quorvin.Match.Data.Constants;

public sealed class Ballistic
{
    public int grounder;
    public int halfliner;
    public int liner;
    public int fly;
}
