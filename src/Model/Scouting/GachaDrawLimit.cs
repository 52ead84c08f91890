namespace Quorvin.Model;

/// The remaining number of draws.
public class GachaDrawLimit
{
    public int total;
    public int today;

    public bool WithinDrawLimit => today >= 1 && total > 0;
    public int Smaller => Math.Min(total, today);
}
