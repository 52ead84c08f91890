/*
 * Shows the photo of one level and opens its rewards: an episode, a voiced dialog and the text of
 * the bonus. Init must run before a button is pressed, since the handlers work with the argument
 * that it stores. The dialog is a coroutine in which one girl calls and the other responds, with
 * their words in the photo frame. It reports its begin and end through OnVoicePlayingStateChanged,
 * so that the owner can disable the voices of other photos meanwhile.
 */
using System.Collections;
using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;

namespace Quorvin.Scene.BuddyAlbum;

/// A photo of two girls with the rewards of its level: a story, a short dialog, and a bonus.
public sealed class BuddyPairElement : Component
{
    /// "Primary" is the girl on the left.
    public sealed record Argument(int CurrentBuddyLevel, int DisplayLevel, int PrimaryCharacterProfileId, int SecondaryCharacterProfileId,
        BuddyCheerVoice? Voices, Episode? Episode)
    {
        /// <summary>
        /// Reaching the level is enough: at level 3, the photos for 1 to 3 are open and the one for
        /// 4 is locked.
        /// </summary>
        public bool Unlocked => CurrentBuddyLevel >= DisplayLevel;
    }

    // How long a line without a voice stays visible.
    const float LineSeconds = 1.6f;

    Argument argument = null!;

    [Layout] readonly BuddyLevel level = null!;
    [Layout] readonly BuddyPhotoFrame photoFrame = null!;
    [Layout] readonly Button effectButton = null!, episodeButton = null!, primaryVoiceDialogueButton = null!, secondaryVoiceDialogueButton = null!;
    [Layout] readonly Text primaryVoiceName = null!, secondaryVoiceName = null!;

    /// True when the dialog begins, false when it ends for any reason.
    public Action<bool>? OnVoicePlayingStateChanged { get; set; }

    protected override void OnCreated()
    {
        effectButton.OnOneClick(ShowEffect);
        // Reads the argument at the press, so it opens the episode of the latest Init. Init hides
        // the button when there is no episode, and the "!" relies on that.
        episodeButton.OnOneClick(() => DirarorevMainScene.ChangeScene(new DirarorevParameter { File = argument.Episode!.scriptName, EnableSkipAll = true },
            SceneOption.Additive));
        primaryVoiceDialogueButton.OnOneClick(() => Run(PlayDialogue(leftBegins: true)));
        secondaryVoiceDialogueButton.OnOneClick(() => Run(PlayDialogue(leftBegins: false)));
    }

    public void Init(Argument argument)
    {
        this.argument = argument;
        level.Init(argument.DisplayLevel);
        photoFrame.Init(argument.Unlocked, argument.DisplayLevel, argument.PrimaryCharacterProfileId, argument.SecondaryCharacterProfileId);
        episodeButton.Object.Active = argument.Episode != null;
        episodeButton.OpenUnless(argument.Unlocked ? null : "BuddyNotYet");
        primaryVoiceDialogueButton.Object.Active = secondaryVoiceDialogueButton.Object.Active = argument.Voices != null;
        primaryVoiceName.Value = Master.CharacterProfile.Get(argument.PrimaryCharacterProfileId)?.firstName ?? "";
        secondaryVoiceName.Value = Master.CharacterProfile.Get(argument.SecondaryCharacterProfileId)?.firstName ?? "";
        // Comes after the argument is stored, because the lock of the voice buttons is worked out
        // from it.
        SetVoicesEnabled(true);
    }

    public void SetVoicesEnabled(bool enabled)
    {
        foreach (var button in (Button[])[primaryVoiceDialogueButton, secondaryVoiceDialogueButton])
        {
            button.OpenUnless(argument.Unlocked ? null : "BuddyNotYet");
            // The flag can only take away what the lock allows. When another photo's dialog ends
            // and all voices are enabled again, a locked photo therefore stays locked.
            button.Interactable &= enabled;
        }
    }

    void ShowEffect()
    {
        // The coefficient is turned into whole percent before the level multiplies it: 0.25 at
        // level 3 gives 75.
        int percent = argument.DisplayLevel * (int)(SharedConstants.I.drill.buddyLevelBonusCoefficient * 100);
        OkCancelDialog.OpenSimpleDialog(Localize.I.Get("BuddyEffectDialogTitle"), Localize.I.Format("BuddyLevelBonusCoefficientDialogFormat", percent));
    }

    IEnumerator PlayDialogue(bool leftBegins)
    {
        var voices = argument.Voices!;
        OnVoicePlayingStateChanged?.Invoke(true);
        try
        {
            // The girl whose button was pressed calls first. If that is the right one, she says
            // secondaryCallVoiceId and the left one answers with primaryResponseVoiceId.
            yield return Say(leftBegins, leftBegins ? voices.primaryCallVoiceId : voices.secondaryCallVoiceId);
            yield return Say(!leftBegins, leftBegins ? voices.secondaryResponseVoiceId : voices.primaryResponseVoiceId);
        }
        finally
        {
            // Runs even if the iterator is disposed halfway. Without it, a balloon would stay and
            // the voice buttons of the photos would remain disabled.
            photoFrame.Hush();
            OnVoicePlayingStateChanged?.Invoke(false);
        }
    }

    IEnumerator Say(bool left, string voiceId)
    {
        int speaker = left ? argument.PrimaryCharacterProfileId : argument.SecondaryCharacterProfileId;
        // An unknown line becomes an empty text, for which the frame shows no balloon.
        photoFrame.Say(left, AudioManager.I.ProfileLine(speaker, voiceId)?.Text ?? "");
        // Taken before the voice starts, so LineSeconds is the least time a line is visible. If
        // playback takes 1 second, the loop below waits another 0.6; if it takes 3, it doesn't
        // wait at all.
        double end = World.Time + LineSeconds;
        yield return AudioManager.I.PlayVoiceProfileQueue(new([new(speaker, voiceId)]), 0);
        while (World.Time < end) yield return null;
    }
}
