using System.Collections;

namespace Quorvin.Scene.OrderFormation.UI;

/// Bonuses that the player chooses herself, once her team is good enough. Until its line-up is, she doesn't hear of them;
/// once that is saved, the lock falls off before her eyes.
public abstract class ReleasedSkillPreview : Component
{
    const string UnlockAnimKey = "Unlock", UnlockStateName = "Ani_Unlock";

    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject lockedObj = null!, emptyText = null!;
    [Layout] readonly Text lockedText = null!;
    [Layout] readonly Animator animator = null!;

    /// What a lock makes meaningless: a value of 0, and the arrow to the details.
    [Layout] readonly List<SceneObject> opened = [];

    bool isReleased, isPlayingReleaseAnim;

    protected abstract bool IsReleasedNow { get; }

    /// The base rank of a team that gets them.
    protected abstract int RankLimit { get; }

    /// That of the line-up as it stands there. It counts once it is saved.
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
