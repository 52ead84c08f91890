namespace Quorvin.Scene.MyPage.EasterEgg;

/// A clip that somebody still has to play.
public sealed record AnimationQueueElement(ProfileSetting Profile, CommonAsset Clip, DateTime EndTime);
