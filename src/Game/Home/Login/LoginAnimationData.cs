namespace Quorvin.Scene.MyPage.LoginAnimation;

public sealed class LoginAnimationData : LoginShow
{
    /// In the order in which they come.
    public int[] CharacterIds = [];

    /// Where the club can meet them: its title and its poster.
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
