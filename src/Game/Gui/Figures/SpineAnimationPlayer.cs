/*
 * Plays the list at a chosen index on one figure. PlaySpineAnimation checks the index and stores
 * it, then Restart rebuilds the figure and plays the stored list from its beginning.
 */
namespace Quorvin.Spine;

/// Plays one of several lists of animations.
public sealed class SpineAnimationPlayer : Component
{
    [Layout] readonly List<SpineAnimationList> listAnimations = [];
    [Layout] readonly Figure skeletonGraphic = null!;

    public Figure Graphic => skeletonGraphic;
    public List<SpineAnimationList> ListAnimations => listAnimations;
    public SpineAnimationList? CurrentAnimationList { get; private set; }
    public int CurrentIndex { get; private set; }

    public void PlaySpineAnimation(int index)
    {
        // A wrong index is only logged; the current list stays as it is.
        if (index < 0 || index >= listAnimations.Count) Log.Error($"There is no animation {index}");
        else if (listAnimations[index] != CurrentAnimationList || !CurrentAnimationList.alreadySamePlayingSkip)
        {
            CurrentIndex = index;
            Restart();
        }
    }

    /// <summary>
    /// Before any choice this plays list 0, where CurrentIndex starts.
    /// </summary>
    public void Restart()
    {
        skeletonGraphic.Rebuild();
        CurrentAnimationList = listAnimations[CurrentIndex];
        skeletonGraphic.PlayInTurn(CurrentAnimationList.spineAnimationSets);
    }
}
