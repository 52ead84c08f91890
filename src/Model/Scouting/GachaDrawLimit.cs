namespace Quorvin.Model;

/// How many draws are left.
public class GachaDrawLimit
{
    public int total;
    public int today;

    public bool WithinDrawLimit => today >= 1 && total > 0;
    public int Smaller => Math.Min(total, today);
}
