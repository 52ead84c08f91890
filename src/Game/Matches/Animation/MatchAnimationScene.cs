using Quorvin.GUI;
using Quorvin.Match;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Scene;

/// Shows the match that is on.
[SceneManifest("MatchAnimation", LoadingScreenType = LoadingScreen.ScreenType.OpaqueWithTips)]
public sealed class MatchAnimationScene : SceneBase<MatchAnimationScene>
{
    [Layout] readonly Sequence sequence = null!;

    /// It is over, or has broken off.
    public bool IsFinished => match is { Done: true };

    IWait? match;

    protected override void SceneStart() => match = sequence.Run(MatchGuard.Run(sequence.Game()));

    /// There is no way out of a match.
    public override void SceneBackKeyDelegate() { }
}
