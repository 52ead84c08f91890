namespace Quorvin.Scene.MyPage.EasterEgg;

/// An animation that a girl still has to play.
public sealed record AnimationQueueElement(ProfileSetting Profile, CommonAsset Clip, DateTime EndTime);
