namespace Quorvin.Tutorial;

/// The data for the tutorial, before the player has her own.
public static class TutorialDedicatedData
{
    public enum Type
    {
        PlayerUser,
        PlayerCharactersA,
        PlayerOrderA,
        PlayerCharactersB,
        PreviousMatchConfirmation1st,
        MatchPlayballA,
        PlayerGacha,
    }

    static string PathOf(Type type) => "Tutorial/tutorial" + type switch
    {
        Type.PlayerOrderA => "PlayerTeamA",
        Type.MatchPlayballA => "PlayballA",
        _ => $"{type}",
    };

    /// Null when it is missing or damaged.
    public static T? Get<T>(Type type) where T : class => ResourceManager.I.LoadObject<T>(PathOf(type));

    public static string? GetWithoutJson(Type type) => ResourceManager.I.LoadObject<string>(PathOf(type));
}
