namespace Quorvin.LocalServer;

public sealed class StageRecord
{
    public bool seen; // the player has seen it open
    public bool cleared;
    public int starts;
    public int metStrength; // of who waits there, once the player has seen her; 0 before
    public int wins;
    public int streak; // wins in a row that met the stage's condition
    public bool drawn; // the last match there
    public int mostCheers = -1;
}
