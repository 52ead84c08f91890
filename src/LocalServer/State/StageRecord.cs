namespace Quorvin.LocalServer;

public sealed class StageRecord
{
    public bool seen; // the player has seen that it is unlocked
    public bool cleared;
    public int starts;
    public int metStrength; // the opponent's strength when the player first saw her; 0 before
    public int wins;
    public int streak; // consecutive victories that met the stage's condition
    public bool drawn; // the last match there was a draw
    public int mostCheers = -1;
}
