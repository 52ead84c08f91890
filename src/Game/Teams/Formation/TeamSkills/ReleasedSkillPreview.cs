using System.Collections;

namespace Quorvin.Scene.OrderFormation.UI;

/// Bonuses that the player selects herself, once her team is good enough. They are hidden until
/// the edited line-up is; after saving, the lock opens with an animation.
public abstract class ReleasedSkillPreview : Component
{
    const string UnlockAnimKey = "Unlock", UnlockStateName = "Ani_Unlock";

    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject lockedObj = null!, emptyText = null!;
    [Layout] readonly Text lockedText = null!;
    [Layout] readonly Animator animator = null!;

    /// Hidden while it is locked: the value and the arrow to the details.
    [Layout] readonly List<SceneObject> opened = [];

    bool isReleased, isPlayingReleaseAnim;

    protected abstract bool IsReleasedNow { get; }

    /// The base rank that unlocks them.
    protected abstract int RankLimit { get; }

    /// The base rank of the edited line-up. It counts after saving.
    public int TeamRank { get; set; }

    protected override void OnCreated() => isReleased = IsReleasedNow;

    public void SetView(bool isReleased)
    {
        if (isPlayingReleaseAnim) return;
        (button.Interactable, lockedObj.Active) = (isReleased, !isReleased);
        foreach (var part in opened) part.Active = isReleased;
        lockedText.Value = Localize.I.Format(TeamRank < RankLimit ? "TeamBonusFromRank" : "TeamBonusOnceSaved", RankLimit);
    }

    public void ReleaseView() => Run(ReleaseAnimation());

    protected void Show(int count)
    {
        button.Object.Active = IsReleasedNow || TeamRank >= RankLimit;
        SetView(isReleased);
        if (!isReleased && IsReleasedNow)
        {
            isReleased = true;
            ReleaseView();
        }
        emptyText.Active = isReleased && count == 0;
    }

    IEnumerator ReleaseAnimation()
    {
        isPlayingReleaseAnim = true;
        try
        {
            animator.SetTrigger(UnlockAnimKey);
            yield return animator.WaitFor(UnlockStateName, 1);
        }
        finally { isPlayingReleaseAnim = false; }
        SetView(true);
    }
}
