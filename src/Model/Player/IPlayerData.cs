namespace Quorvin.Model;

/// Data that belongs to the current player.
public interface IPlayerData
{
    void Clear();
}
