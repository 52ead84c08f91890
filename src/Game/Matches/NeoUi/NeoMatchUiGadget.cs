namespace Quorvin.Match.Game.NeoUi;

/// A part of the displays over a match. Each gadget decides itself how it reacts to the modes of the match.
public interface NeoMatchUiGadget
{
    ReloadType ReloadType => ReloadType.All;

    void Reload() { }
    void OnStop() { }
    void OnPlay() { }

    /// The line-ups of both sides replace the orders.
    void OnWildView(bool on) { }

    /// A duel begins or ends.
    void OnDramaMode(bool on) { }
}
