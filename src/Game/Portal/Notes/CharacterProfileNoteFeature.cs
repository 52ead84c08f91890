/*
 * Shows one member's profile texts and figure and lets the player hear her voice or watch her
 * introduction. The owner calls SetAll for each girl, and the buttons then act on the stored id.
 * The balloon's mood drives the figure: a watcher sets the face, and OnFrame moves the mouth.
 * Voice and balloon are stopped together when the girl changes or the story starts.
 */
using Quorvin.Characters;
using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The page of a member: the club's notes about her, and her introduction.
public sealed class CharacterProfileNoteFeature : Component
{
    const string VoiceSuffix = "voice_004";

    [Layout] readonly Button buttonPlayStory = null!, buttonPlayVoice = null!, buttonShowDetail = null!, buttonShowSelfIntroduction = null!,
        buttonCloseSelfIntroduction = null!;
    [Layout] readonly SceneObject objectSelfIntroduction = null!;
    [Layout] readonly Text fullName = null!, alphabetName = null!, textSelfIntroduction = null!, birthday = null!, height = null!, bloodType = null!,
        interest = null!, dream = null!;
    [Layout] readonly LiveFigure character = null!;
    [Layout] readonly CharacterVoiceText voiceText = null!;
    [Layout] readonly TapInterceptor tapInterceptor = null!;

    int id;

    protected override void OnCreated()
    {
        Bind(buttonPlayStory, PlayDirarorev);
        Bind(buttonPlayVoice, PlayVoice);
        Bind(buttonShowDetail, () => GuideDialog.OpenCharacterProfile(id));
        Bind(buttonShowSelfIntroduction, () => ShowSelfIntroduction(true));
        Bind(buttonCloseSelfIntroduction, () => ShowSelfIntroduction(false));
        ShowSelfIntroduction(true);
        // Without a mood, as when no line is showing, her face goes back to Calm.
        Watch(() => voiceText.Mood, mood => character.Shot = character.Shot.Saying(mood ?? Mood.Calm));
    }

    /// <summary>
    /// Each button goes through here, so that the tap interceptor is active before the action
    /// starts.
    /// </summary>
    void Bind(Button button, Action action) => button.OnOneClick(() =>
    {
        tapInterceptor.Activate();
        action();
    });

    /// <summary>
    /// The button that opens the introduction shows exactly while the introduction is closed.
    /// </summary>
    void ShowSelfIntroduction(bool shown) => (objectSelfIntroduction.Active, buttonShowSelfIntroduction.Object.Active) = (shown, !shown);

    public void SetAll(CharacterProfile profile)
    {
        // Compared before id is overwritten. Setting the same girl again lets her finish her line.
        if (id != profile.id) FallSilent();
        id = profile.id;
        (fullName.Value, alphabetName.Value, textSelfIntroduction.Value) = (profile.FullName, profile.AboveName(), profile.description);
        (birthday.Value, height.Value, bloodType.Value, interest.Value, dream.Value) =
            (profile.birthday, profile.threeSize, profile.bloodType, profile.interest, profile.dream);
        character.Person = PersonIds.Of(id);
    }

    void PlayDirarorev()
    {
        // Her line would otherwise go on under the story, which opens additively on top of this
        // page.
        FallSilent();
        DirarorevMainScene.ChangeScene(new DirarorevParameter { File = Episode.IntroductionOf(id), EnableSkipAll = true }, SceneOption.Additive);
    }

    void PlayVoice()
    {
        // Stops a line that is still playing, so that repeated presses don't overlap.
        AudioManager.I.StopVoice();
        voiceText.ContainsAndShowProfileVoiceText(id, VoiceSuffix);
        AudioManager.I.PlayVoiceProfile(id, VoiceSuffix, withDucking: false);
    }

    void FallSilent()
    {
        AudioManager.I.StopVoice();
        voiceText.Hide();
    }

    protected override void OnFrame() => character.MouthOpen = voiceText.Mood != null && Mouth.Open;

    /// <summary>
    /// The audio manager may already be gone when the component is destroyed, hence the null check.
    /// </summary>
    protected override void OnDestroyed() => AudioManager.I?.StopVoice();
}
