using Quorvin.Match.Game.Sequence;

namespace Quorvin.Match.Game.NeoUi;

/// Shows all ranks as steps, from the lowest to the highest.
public sealed class RankScale : Component, NeoMatchUiGadget
{
    public void OnStop() => Object.Active = MatchTutorial.BringsRanks;
    public void OnPlay() => Object.Active = false;
}
