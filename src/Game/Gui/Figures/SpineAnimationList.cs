namespace Quorvin.Spine;

/// Animations that follow each other.
public sealed class SpineAnimationList
{
    /// Played again while it plays, it goes on.
    [Layout] public bool alreadySamePlayingSkip;
    [Layout] public List<SpineAnimationParam> spineAnimationSets = [];
}
