/*
 * Plays each list on the figure it names and keeps the indices of those under way in a set.
 * PlaySpineAnimationWithIgnore looks there for lists that block the wanted one, and calls Restart
 * if there are none or if it is told to ignore them. Restart enters the index, and the end of the
 * last animation removes it.
 */
namespace Quorvin.Spine;

/// Plays lists of animations on several figures. A list can keep others from beginning until something takes the place of its last animation.
public sealed class SpineMultipleGraphicAnimationPlayer : Component
{
    readonly HashSet<int> playing = [];

    [Layout] readonly List<SpineMultipleGraphicAnimationList> listAnimations = [];

    public List<SpineMultipleGraphicAnimationList> ListAnimations => listAnimations;
    public SpineMultipleGraphicAnimationList? CurrentAnimationList { get; private set; }
    public int CurrentIndex { get; private set; }

    public void PlaySpineAnimation(int index) => PlaySpineAnimationWithIgnore(index, false);

    /// <param name="isIgnoreSkipAnimation">Whatever plays.</param>
    public void PlaySpineAnimationWithIgnore(int index, bool isIgnoreSkipAnimation)
    {
        if (index < 0 || index >= listAnimations.Count) Log.Error($"There is no animation {index}");
        else if (isIgnoreSkipAnimation || !listAnimations[index].alreadySkipAnimationList.Exists(playing.Contains))
        {
            CurrentIndex = index;
            Restart();
        }
    }

    public void Restart()
    {
        // The handler below runs later, when CurrentIndex may already mean another list, so it
        // needs its own copy.
        int index = CurrentIndex;
        CurrentAnimationList = listAnimations[index];
        var last = CurrentAnimationList.skeletonGraphic.PlayInTurn(CurrentAnimationList.spineAnimationSetList);
        playing.Add(index);
        last?.Ended += () => playing.Remove(index);
    }

    /// <summary>
    /// Holds the whole figure, and with it other lists that use the same one.
    /// </summary>
    public void Freeze(int index) => listAnimations[index].skeletonGraphic.Frozen = true;
    public void UnFreeze(int index) => listAnimations[index].skeletonGraphic.Frozen = false;
}
