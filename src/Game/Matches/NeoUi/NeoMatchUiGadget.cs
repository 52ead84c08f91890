namespace Quorvin.Match.Game.NeoUi;

/// A part of the displays over a match. Each decides by itself what the modes of the match mean to it.
public interface NeoMatchUiGadget
{
    ReloadType ReloadType => ReloadType.All;

    void Reload() { }
    void OnStop() { }
    void OnPlay() { }

    /// The orders of both sides take the place of the tactics.
    void OnWildView(bool on) { }

    /// The player herself plays a duel.
    void OnDramaMode(bool on) { }
}
