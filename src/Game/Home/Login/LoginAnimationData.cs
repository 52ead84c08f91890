namespace Quorvin.Scene.MyPage.LoginAnimation;

public sealed class LoginAnimationData : LoginShow
{
    /// In the order in which they come.
    public int[] CharacterIds = [];
    public int BannerId;

    public override bool Played
    {
        get => LoginAnimationPlayedLog.IsPlayed(id);
        set
        {
            if (value) LoginAnimationPlayedLog.AddToJson(id);
            else LoginAnimationPlayedLog.DeleteFromJson(id);
        }
    }
}
