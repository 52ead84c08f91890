namespace Quorvin.Spine;

/// Animations of one figure among several.
public sealed class SpineMultipleGraphicAnimationList
{
    [Layout] public Figure skeletonGraphic = null!;

    /// Lists that keep this one from playing while they play, by their places.
    [Layout] public List<int> alreadySkipAnimationList = [];
    [Layout] public List<SpineAnimationParam> spineAnimationSetList = [];
}
