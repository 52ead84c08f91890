namespace Quorvin.Scene;

/// Names for those who can't think of one.
public static class RegisterPlayerDataDefault
{
    const int Count = 30;

    public static string GetRandomSchoolDefaultName() => Random("DefaultSchoolName");
    public static string GetRandomUserDefaultName() => Random("DefaultUserName");

    static string Random(string key) => Localize.I.Get($"{key}{World.Current.Random.Next(Count) + 1:d2}");
}
