namespace Quorvin.Scene.MyPage.EasterEgg;

/// One day to celebrate.
public sealed class BirthdaySetting
{
    /// By this the history knows that it has begun with its great moment.
    public int eventId;
    public int profileId;
    public string startAt = "", endAt = "";

    /// The great moment: its layout, and the common clip in which the girl herself appears.
    public string onceAnimationPrefabPath = "", lightupCommonMotionKey = "";
    public bool onceAnimationOnly, hideCharacterInOnceAnimation, requireDoubleCharacter;

    /// Who comes afterwards: everybody, those listed, or the girl herself.
    public bool appearAll, appearMultipleCharacters;
    public List<int> appearProfileIds = [];
    public bool muteRandomAnimationVoice;

    public DateTime StartTime => WallPeriod.Start(startAt);
    public DateTime EndTime => WallPeriod.End(endAt);
    public bool Available => StartTime <= TimeManager.Now && TimeManager.Now < EndTime;

    public List<string> GetAssetNames() => onceAnimationPrefabPath == "" ? [] : [onceAnimationPrefabPath];
}
