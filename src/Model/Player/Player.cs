using Quorvin.Model;

namespace Quorvin.Manager;

/// All data of the current player from the server. Each feature adds its own controllers.
public static partial class Player
{
    // Created by the first controller that registers itself, because the initialization order of fields in several files is undefined.
    static List<IPlayerData>? all;

    /// Increases each time the player's data is cleared. Answers to earlier requests belong to another player.
    public static int Generation { get; private set; }

    /// Raised when a request has changed the player's data.
    public static event Action? OnUserDataUpdated;

    public static void NotifyUserDataUpdated() => OnUserDataUpdated?.Invoke();

    /// Clears the player's data. The controllers and their subscribers stay.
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
