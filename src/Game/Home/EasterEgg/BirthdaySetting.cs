namespace Quorvin.Scene.MyPage.EasterEgg;

/// The settings for one birthday.
public sealed class BirthdaySetting
{
    /// The id under which the history saves that the main animation was played.
    public int eventId;
    public int profileId;
    public string startAt = "", endAt = "";

    /// The layout of the main animation, and the animation in which the birthday girl herself appears.
    public string onceAnimationPrefabPath = "", lightupCommonMotionKey = "";
    public bool onceAnimationOnly, hideCharacterInOnceAnimation, requireDoubleCharacter;

    /// Who visits afterwards: everybody, the listed girls, or the birthday girl herself.
    public bool appearAll, appearMultipleCharacters;
    public List<int> appearProfileIds = [];
    public bool muteRandomAnimationVoice;

    public DateTime StartTime => WallPeriod.Start(startAt);
    public DateTime EndTime => WallPeriod.End(endAt);
    public bool Available => StartTime <= TimeManager.Now && TimeManager.Now < EndTime;

    public List<string> GetAssetNames() => onceAnimationPrefabPath == "" ? [] : [onceAnimationPrefabPath];
}
