using Quorvin.Storage;

namespace Quorvin.Scene.MyPage.LoginAnimation;

/// The login animations that this player has seen. The list moves to another device with the account.
public static class LoginAnimationPlayedLog
{
    static readonly PlayedIds Played = new("LoginAnimationPlayedLog");

    public static bool IsEmpty => Played.IsEmpty;
    public static bool IsPlayed(int id) => Played.Contains(id);
    public static void AddToJson(int id) => Played.Add(id);
    public static void DeleteFromJson(int id) => Played.Remove(id);
}
