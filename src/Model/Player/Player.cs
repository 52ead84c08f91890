using Quorvin.Model;

namespace Quorvin.Manager;

/// Everything that the server has told about the player who is logged in. Each feature adds its own controllers.
public static partial class Player
{
    // Made by the first controller that enters itself: the order of fields in several files is open.
    static List<IPlayerData>? all;

    /// Counts the players that were forgotten. An answer asked for before belongs to another.
    public static int Generation { get; private set; }

    /// A request has changed something about the player.
    public static event Action? OnUserDataUpdated;

    public static void NotifyUserDataUpdated() => OnUserDataUpdated?.Invoke();

    /// Forgets the player. The controllers and whoever watches them stay.
    public static void Clear()
    {
        Generation++;
        all?.ForEach(controller => controller.Clear());
    }

    static T Holding<T>(T controller) where T : IPlayerData
    {
        (all ??= []).Add(controller);
        return controller;
    }
}
