namespace Quorvin.Match.Game.NeoUi;

/// A panel that lies in front of the match while its object is active. Escape closes the foremost one.
public interface IFrontPanel
{
    void Close();
}
