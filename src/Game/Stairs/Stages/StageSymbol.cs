/*
 * Holds what games and stories on the map share: the button, the title, the status icons and the
 * ports. Set stores the argument and draws the status, and UpdateStatus repeats this with new
 * data. Subclasses extend ShowStatus and react to Focus and Select. PlayUnlockEffect ends the
 * locked look after its animation, through the same UpdateStatus.
 */
using System.Collections;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// A game or a story on the map of its chapter.
public abstract class StageSymbol : Component, ISymbol
{
    const float UnlockAnimationDuration = 2.3f;

    [Layout] readonly Button button = null!;
    [Layout] protected readonly Text title = null!;
    [Layout] readonly SceneObject lockedIcon = null!, clearedIcon = null!, newIcon = null!, unlockAnimation = null!;
    [Layout] readonly AttractiveFirstWinReward attractiveReward = null!;
    [Layout] readonly Rect characterLocator = null!, topPort = null!, bottomPort = null!, leftPort = null!, rightPort = null!;

    /// <summary>
    /// Null until Set is called, so members that can run earlier check for it.
    /// </summary>
    protected StageArgument? Argument { get; private set; }

    /// The stage is available, and the pointer is over it, even if another object is in between.
    public bool IsPointedAt => Argument is { Stage.IsOpen: true } && Rect.ShareAt(World.Pointer.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    public Stage? Stage => Argument?.Stage;
    public Rect CachedTransform => Rect;
    public Rect CharacterLocator => characterLocator;
    public virtual bool HidePinOnFocus => false;
    public bool IsBonus => Argument?.Stage.isBonus == true;

    protected override void OnCreated() => button.OnOneClick(Press);

    public void Press()
    {
        // A locked stage only sounds different. The callback is still invoked, so its receiver has
        // to handle locked stages.
        AudioManager.I.PlaySe(Argument is { Stage.IsOpen: true } ? Sound.Press : Sound.Thump);
        if (Argument != null) Argument.OnStageSymbolClicked?.Invoke(Argument.Stage, this);
    }

    public virtual void Set(StageArgument argument)
    {
        // Stored first, because ShowStatus and its overrides read it.
        Argument = argument;
        title.Value = argument.Stage.titlePrefix;
        ShowStatus(argument.Stage, argument.WaitForUnlock);
    }

    /// Called when the server has sent new data about the stage.
    public void UpdateStatus(Stage stage, bool waitForUnlock = false)
    {
        if (Argument == null) return;
        // The copy keeps the callback, the custom look and IsPassedBy.
        Argument = Argument with { Stage = stage, WaitForUnlock = waitForUnlock };
        ShowStatus(stage, waitForUnlock);
    }

    protected virtual void ShowStatus(Stage stage, bool waitForUnlock)
    {
        bool locked = stage.IsLocked || waitForUnlock;
        lockedIcon.Active = locked;
        clearedIcon.Active = stage.cleared;
        bool passed = Argument?.IsPassedBy == true;
        newIcon.Active = !locked && !passed && stage.isNew;
        // A stage that is passed by shows its first reward of any kind, other stages the first
        // attractive one. If none is found, null hides the icon.
        attractiveReward.Set(stage.cleared ? null : stage.firstWinRewards.Find(reward => passed || reward.isAttractive));
    }

    public Rect GetPort(Port port) => port switch { Port.Bottom => bottomPort, Port.Left => leftPort, Port.Right => rightPort, _ => topPort };

    public virtual void Focus(bool focused) { }
    public virtual void Select(bool selected) { }

    public IEnumerator PlayUnlockEffect(Func<bool> isHurried)
    {
        lockedIcon.Active = newIcon.Active = false;
        unlockAnimation.Active = true;
        double end = World.Time + UnlockAnimationDuration;
        // Ends after 2.3 seconds, or sooner when isHurried returns true.
        yield return Wait.Until(() => World.Time >= end || isHurried());
        unlockAnimation.Active = false;
        if (Argument == null) yield break;
        // Changes the Stage object itself, so others that hold it see the new state. The call
        // below leaves waitForUnlock at false, which stops forcing the lock.
        Argument.Stage.state = 0;
        UpdateStatus(Argument.Stage);
    }
}
