/*
 * Switches the face of a standing figure by activating the fitting child of its body, and draws
 * voice lines from the same definition. The constructor or SetTargetCharacter loads that
 * definition. ChangeRandomFrontFace then draws a face, shows it and lets PlayFrontFaceRandomVoice
 * draw a line for it. The profile id given to these two only goes to the audio manager and doesn't
 * change the definition.
 */
using static Quorvin.UniqueCharacter.UniqueCharacterParts;

namespace Quorvin.UniqueCharacter;

/// Changes the face of a standing girl and plays a matching voice line.
public sealed class UniqueCharacterDefine
{
    const string FrontBody = "body01";

    UniqueCharacterParts? targetCharacter;

    public UniqueCharacterDefine(int targetCharacterProfileId) => SetTargetCharacter(targetCharacterProfileId);

    public void SetTargetCharacter(int characterProfileId) =>
        targetCharacter = ResourceManager.I.LoadObject<UniqueCharacterParts>($"UniqueCharacter/unique_face_voice_define_{characterProfileId:000}");

    /// If she doesn't have this face, none is shown.
    public void ChangeFrontFace(FrontFace faceType, SceneObject parent)
    {
        if (parent.Children.FirstOrDefault(child => child.Name == FrontBody) is not { } body) return;
        string name = targetCharacter?.GetFacePartsName(faceType) ?? "";
        foreach (var face in body.Children) face.Active = face.Name == name;
    }

    /// Returns which voice line is played; "" for none.
    public string ChangeRandomFrontFace(int characterProfileId, SceneObject parent)
    {
        if (targetCharacter?.GetFrontFaceList() is not { Count: > 0 } faces) return "";
        var face = Any(faces);
        ChangeFrontFace(face, parent);
        return PlayFrontFaceRandomVoice(characterProfileId, face);
    }

    public string PlayFrontFaceRandomVoice(int characterProfileId, FrontFace faceType)
    {
        if (targetCharacter?.GetVoiceNameList(faceType) is not { Count: > 0 } voices) return "";
        string voice = Any(voices);
        // The running voice is stopped only after a new line is found, so a face without lines
        // doesn't interrupt it.
        AudioManager.I.StopVoice();
        AudioManager.I.PlayVoiceProfile(characterProfileId, voice, withDucking: false);
        return voice;
    }

    /// <summary>
    /// The list must have an entry, which both callers check first.
    /// </summary>
    static T Any<T>(List<T> choices) => choices[World.Current.Random.Next(choices.Count)];
}
