/*
 * Shows the new friendship level of a pair, with notices for a story or title that belongs to
 * exactly this level. Show fills in everything once, and from then on the animator's state decides
 * what happens: a tap switches the state, and OnFrame watches for the end of the last one to close
 * the dialog.
 */
using Quorvin.Characters;

namespace Quorvin.Dialog;

/// Two girls have become closer friends. It may have brought them a story or a title.
public sealed class DrillResultBuddyLevelUpDialog : DialogBase<DrillResultBuddyLevelUpDialog, PlayerBuddy, bool>
{
    const string ShowState = "Show", ReadyState = "Ready", OutState = "Out";

    [Layout] readonly SmallFigure primaryFigure = null!, secondaryFigure = null!;
    [Layout] readonly Text primaryName = null!, secondaryName = null!, beforeLevel = null!, newLevel = null!, afterLevel = null!, epithetText = null!;
    [Layout] readonly SceneObject before = null!, storyUnlockObject = null!, epithetObject = null!;
    [Layout] readonly Button closeButton = null!;

    Animator Animator => Get<Animator>()!;

    protected override void OnCreated() => closeButton.OnOneClick(OnBackEvent);

    // The first tap skips the animation, the next one closes the dialog.
    protected override void OnBackEvent() => Animator.Play(Animator.Is(ShowState) ? ReadyState : OutState);

    protected override void OnFrame()
    {
        // Closing waits here because a tap only starts the Out state; a normalized time of 1 means
        // that it has played through once.
        if (Animator.Is(OutState) && Animator.NormalizedTime >= 1) Close(true);
    }

    public override void Show(PlayerBuddy pair)
    {
        Show(pair.primaryProfileId, primaryFigure, primaryName);
        Show(pair.secondaryProfileId, secondaryFigure, secondaryName);
        (before.Active, beforeLevel.Value) = (pair.level > 1, $"{pair.level - 1}");
        // The pair already carries its new level: 4 gives 3 as the level before and 4 in both
        // other texts. At level 1 the level before is hidden.
        newLevel.Value = afterLevel.Value = $"{pair.level}";
        storyUnlockObject.Active = Master.BuddyLevelEpisode.GetLevelEpisodeByProfileID(pair.primaryProfileId, pair.secondaryProfileId, pair.level) != null;
        var title = Master.BuddyLevelEpithet.GetByProfileId(pair.primaryProfileId, pair.secondaryProfileId, pair.level);
        epithetObject.Active = title != null;
        // Without a title this looks up id 0, and if nothing is found, the text is empty.
        epithetText.Value = Master.Epithet.Get(title?.epithetId ?? 0)?.title ?? "";
    }

    static void Show(int profileId, SmallFigure figure, Text name) =>
        (figure.Person, figure.Motion, name.Value) =
            (PersonIds.Of(profileId), Match.Feelings.JoyOf(profileId), Master.CharacterProfile.Get(profileId)?.FullName ?? "");
}
