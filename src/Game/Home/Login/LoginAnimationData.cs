namespace Quorvin.Scene.MyPage.LoginAnimation;

public sealed class LoginAnimationData : LoginShow
{
    /// In the order of their appearance.
    public int[] CharacterIds = [];

    /// The scouting in which they can be found, with its title and poster.
    public Gacha Scouting = new();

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
