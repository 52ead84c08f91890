namespace Quorvin.Scene.MyPage.EasterEgg;

/// The state that is kept when the home screen closes.
sealed class BirthdayJackDay
{
    public bool HasJack, BlockBackKey, PlayedOneShotAnimation;
    public List<BirthdaySetting> Available = [];
    public Queue<AnimationQueueElement> PlayList = [];
}
