namespace Quorvin.Scene.MyPage.EasterEgg;

/// What outlives a home screen.
sealed class BirthdayJackDay
{
    public bool HasJack, BlockBackKey, PlayedOneShotAnimation;
    public List<BirthdaySetting> Available = [];
    public Queue<AnimationQueueElement> PlayList = [];
}
