namespace Quorvin.Model;

/// How many draws are left.
public partial class GachaDrawLimit
{
    public int total;
    public int today;
}
