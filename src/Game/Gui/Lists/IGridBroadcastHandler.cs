/*
 * Receives grid events that are told apart by their name alone.
 */
namespace Quorvin.GUI.Event;

public interface IGridBroadcastHandler
{
    void OnGridBroadcastReceived(string eventName);
}
