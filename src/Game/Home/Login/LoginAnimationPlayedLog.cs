using Quorvin.Storage;

namespace Quorvin.Scene.MyPage.LoginAnimation;

/// Which login animations this player has seen. It moves with the account to another device.
public static class LoginAnimationPlayedLog
{
    static readonly PlayedIds log = new("LoginAnimationPlayedLog");

    public static bool IsEmpty => log.IsEmpty;
    public static bool IsPlayed(int id) => log.Contains(id);
    public static void AddToJson(int id) => log.Add(id);
    public static void DeleteFromJson(int id) => log.Remove(id);
}
