namespace Quorvin.Tutorial;

/// The records with which the tutorial is played before the player owns anything.
public static class TutorialDedicatedData
{
    public enum Type
    {
        PlayerUser,
        PlayerCharactersA,
        PlayerOrderA,
        PlayerCharactersB,
        PlayerOrderB,
        PlayerOrderBComposed,
        PreviousMatchConfirmation1st,
        MatchPlayballA,
        MatchOrivelle,
        MatchPlayballB,
        MatchGameSetB,
        PlayerGacha,
    }

    static string PathOf(Type type) => "Tutorial/tutorial" + type switch
    {
        Type.PlayerOrderA => "PlayerTeamA",
        Type.PlayerOrderB => "PlayerTeamB",
        Type.PlayerOrderBComposed => "PlayerTeamBComposed",
        Type.MatchPlayballA => "PlayballA",
        Type.MatchPlayballB => "PlayballB",
        Type.MatchGameSetB => "GameSetB",
        _ => $"{type}",
    };

    /// Null when there is none, or a damaged one.
    public static T? Get<T>(Type type) where T : class => ResourceManager.I.LoadObject<T>(PathOf(type));

    public static string? GetWithoutJson(Type type) => ResourceManager.I.LoadObject<string>(PathOf(type));
}
