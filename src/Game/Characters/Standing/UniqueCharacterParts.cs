namespace Quorvin.UniqueCharacter;

/// The faces of a standing girl, and her words for each.
public sealed class UniqueCharacterParts
{
    public enum FrontFace { Default, CloseEye, Worry, Shy, Smile, Face006, Face007 }

    public sealed class FaceVoiceInfo
    {
        public FrontFace faceType;
        public int faceId;
        public List<int> voiceForFace = [];
    }

    public List<FaceVoiceInfo> faceVoiceInfo = [];

    public List<FrontFace> GetFrontFaceList() => faceVoiceInfo.ConvertAll(face => face.faceType);

    /// Empty for a face that she doesn't have.
    public string GetFacePartsName(FrontFace face) => Find(face) is { } found ? $"face{found.faceId:000}" : "";

    public List<string> GetVoiceNameList(FrontFace face) => Find(face)?.voiceForFace.ConvertAll(voice => $"voice_{voice:000}") ?? [];

    FaceVoiceInfo? Find(FrontFace face) => faceVoiceInfo.Find(info => info.faceType == face);
}
