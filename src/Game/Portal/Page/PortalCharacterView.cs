using Quorvin.Characters;
using Quorvin.Seasons;
using Quorvin.UniqueCharacter;
using static Quorvin.UniqueCharacter.UniqueCharacterParts;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A girl on her page. A tap makes her jump, say something and change her face.
public sealed class PortalCharacterView : Component
{
    const string CharacterJumpMotionDownUp = "Normal_1", CharacterJumpMotionUpDown = "Normal_2";
    const int JumpMotionRandomWeight = 50;
    const float FaceTime = 3;

    [Layout] readonly Animator animationRoot = null!;
    [Layout] readonly Button button = null!;

    int instanceProfileId;
    SceneObject? character;
    UniqueCharacterDefine? uniqueDefine;
    LiveFigure? shown, before;      // the previous picture stays until the new face is drawn
    IDisposable? relaxing;

    /// Raised after a tap, with the line that she says; "" for none.
    public Action<string>? Tapped { get; set; }

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        if (character == null || uniqueDefine == null) return;
        string voice = uniqueDefine.ChangeRandomFrontFace(instanceProfileId, character);
        KeepUntilDrawn();
        animationRoot.SetTrigger(World.Random.Next(100) <= JumpMotionRandomWeight ? CharacterJumpMotionUpDown : CharacterJumpMotionDownUp);
        Tapped?.Invoke(voice);
        relaxing?.Dispose();
        if (voice == "") relaxing = After(FaceTime, LookCalm);      // otherwise when her line has ended
    });

    /// 0 shows nobody. A girl who is shown already gets her usual face back.
    public void Set(int profileId)
    {
        if (profileId != instanceProfileId)
        {
            character?.Destroy();
            shown = before = null;
            instanceProfileId = profileId;
            character = profileId == 0 ? null
                : UniqueCharacterDownloader.GetCharacterImageAsset(profileId, TimeOfYear.IsWinter
                    ? UniqueCharacterDownloader.Clothing.Uniform : UniqueCharacterDownloader.Clothing.Summer)?.Copy(animationRoot.Object);
            character?.Rect.Fill();
            uniqueDefine = character == null ? null : new(profileId);
        }
        LookCalm();
    }

    public void SetButtonEnable(bool enable) => button.Interactable = enable;

    /// Shows the face that goes with her line.
    public void Look(Mood? mood) => Look(mood switch
    {
        Mood.Happy => FrontFace.Smile,
        Mood.Sad => FrontFace.Worry,
        Mood.Shy => FrontFace.Shy,
        Mood.Serious => FrontFace.Face006,
        Mood.Surprised => FrontFace.Face007,
        _ => FrontFace.Default,
    });

    void LookCalm() => Look(FrontFace.Default);

    void Look(FrontFace face)
    {
        relaxing?.Dispose();
        if (character == null) return;
        uniqueDefine?.ChangeFrontFace(face, character);
        KeepUntilDrawn();
    }

    void KeepUntilDrawn()
    {
        var seen = before ?? shown;
        shown = character!.InChildren<LiveFigure>();
        before = seen == shown || shown is { IsThere: true } ? null : seen;
        before?.Object.Active = true;
    }

    protected override void OnFrame()
    {
        if (before == null || shown is { IsThere: false }) return;
        before.Object.Active = false;
        before = null;
    }

    /// Moves her lips while her voice plays.
    public void Speak(bool speaks) => shown?.MouthOpen = speaks && Mouth.Open;
}
