namespace Quorvin.Model;

/// Holds something that belongs to the player who is logged in.
public interface IPlayerData
{
    void Clear();
}
