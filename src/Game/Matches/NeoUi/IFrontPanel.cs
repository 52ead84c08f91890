namespace Quorvin.Match.Game.NeoUi;

/// Lies in front of the match while its object is active. Escape closes the foremost.
public interface IFrontPanel
{
    void Close();
}
