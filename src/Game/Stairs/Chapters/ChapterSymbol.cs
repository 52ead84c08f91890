/*
 * Shows one chapter on the map and passes taps to its owner. Set stores the chapter and the
 * callback, fills in the fixed parts, removes the focus and calls Refresh, which derives the lock,
 * the marks and the limits. Refresh runs again whenever the symbol is enabled and after the unlock
 * effect, so the symbol catches up with the clock and the chapter's data.
 */
using System.Collections;
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The icon of a chapter, with its most important information.
public sealed class ChapterSymbol : Component, ISymbol
{
    const string UnlockAnimation = "AnimationPrefabs/OrivelleStair/OrivelleStair_Chapter_Lock";
    const float UnlockAnimationDuration = 2.3f;

    /// <summary>
    /// Null until Set is called, which is why OnEnabled, the tap handler and the unlock effect
    /// check it.
    /// </summary>
    Chapter? chapter;
    Action<uint, ISymbol?>? onSymbolClicked;

    [Layout] readonly Button button = null!;
    [Layout] readonly Image chapterImage = null!;
    [Layout] readonly Text title = null!;
    [Layout] readonly SceneObject selectedFrame = null!, selectedPlate = null!, festivalPlate = null!, lockedPlate = null!;
    [Layout] readonly SceneObject lockedIcon = null!, newIcon = null!, clearedIcon = null!, completedIcon = null!;
    [Layout] readonly RemainingTimeComponent bonusLimit = null!, playableLimit = null!;
    [Layout] readonly SceneObject remainingTimes = null!;
    [Layout] readonly Text remainingTimesText = null!;
    [Layout] readonly SceneObject unlockAnimationBase = null!;
    [Layout] readonly ClearStars clearStars = null!;
    [Layout] readonly Rect topPort = null!, bottomPort = null!, leftPort = null!, rightPort = null!;

    public Rect CachedTransform => Rect;
    public Rect? CharacterLocator => null;
    public bool HidePinOnFocus => false;
    public bool IsOpened => chapter?.IsOpened == true;

    /// <summary>
    /// Port values without a case of their own get the top port.
    /// </summary>
    public Rect GetPort(Port port) => port switch { Port.Bottom => bottomPort, Port.Left => leftPort, Port.Right => rightPort, _ => topPort };

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        // Only the sound depends on IsOpened. The callback also runs for a locked chapter, because
        // ChapterView then shows its unlock condition.
        AudioManager.I.PlaySe(IsOpened ? Sound.Press : Sound.Thump);
        if (chapter != null) onSymbolClicked?.Invoke(chapter.chapterId, this);
    });

    protected override void OnEnabled()
    {
        if (chapter != null) Refresh(chapter);
    }

    public void Set(Chapter chapter, OrivelleStairsChapter master, Action<uint, ISymbol?> onSymbolClicked)
    {
        (this.chapter, this.onSymbolClicked) = (chapter, onSymbolClicked);
        chapterImage.Picture = master.Sign;
        title.Value = master.title;
        festivalPlate.Active = master.IsFestival;
        clearStars.Set(chapter);
        Focus(false);
        Refresh(chapter);
    }

    // Time also passes while the map is hidden.
    void Refresh(Chapter chapter)
    {
        // The lock outranks the other marks: a locked chapter shows neither new, cleared nor
        // completed, whatever its data says.
        bool locked = chapter.IsLocked || chapter.IslockedAndBonusExpired();
        lockedIcon.Active = lockedPlate.Active = locked;
        newIcon.Active = !locked && chapter.IsNew;
        (clearedIcon.Active, completedIcon.Active) = (!locked && chapter.IsCleared, !locked && chapter.IsCompleted);
        bonusLimit.ShowUntil(chapter.BonusEndAt);
        playableLimit.ShowUntil(chapter.endAt);
        // The counter is visible only with limitExistence. The text is set even while hidden, with
        // 0 if there is no limit.
        remainingTimes.Active = chapter.limit is { limitExistence: true };
        remainingTimesText.Value = Localize.I.Format("MatchSkipEventLimit", chapter.limit?.remainingWinCount ?? 0);
    }

    public void Focus(bool focused)
    {
        selectedFrame.Active = selectedPlate.Active = focused;
        title.Color = Theme.Color(focused ? "ink.text" : "white");
    }

    /// <summary>
    /// Selecting changes nothing here; the highlight comes from Focus alone.
    /// </summary>
    public void Select(bool selected) { }

    /// <summary>
    /// Hides the lock and the new mark, plays the animation, then lets Refresh restore the marks
    /// that apply.
    /// </summary>
    public IEnumerator PlayUnlockEffect(Func<bool> isHurried)
    {
        lockedIcon.Active = lockedPlate.Active = newIcon.Active = false;
        var animation = ResourceManager.I.LoadObject<SceneObject>(UnlockAnimation)?.Copy(unlockAnimationBase);
        unlockAnimationBase.Active = true;
        // Started at a World.Time of 10, the effect ends at 12.3, or earlier once isHurried
        // returns true. The wait takes place even if no animation object was loaded.
        double end = World.Time + UnlockAnimationDuration;
        yield return Wait.Until(() => World.Time >= end || isHurried());
        animation?.Destroy();
        unlockAnimationBase.Active = false;
        // Brings back the new mark hidden above, and the lock too if the chapter's data still
        // calls for it.
        if (chapter != null) Refresh(chapter);
    }
}
