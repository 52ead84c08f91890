namespace Quorvin.Match.Animation.NeoStage;

using static Libretto;

/// An art that only changes the music; the next scene follows at once.
public sealed record TacticArtStageSet(int BgmId) : StageSet(null, StageState.TacticArtBgmOnly)
{
    public override void Prepare() => TacticsArtAnimationController.PlayMusic(BgmId);
}
