using Quorvin.Model;

namespace Quorvin.Manager;

/// Everything that the server has told about the player who is logged in. Each feature adds its own controllers.
public static partial class Player
{
    // Made by the first controller that enters itself: the order of fields in several files is open.
    static List<IPlayerData>? all;

    /// Forgets the player. The controllers and whoever watches them stay.
    public static void Clear() => all?.ForEach(controller => controller.Clear());

    static T Holding<T>(T controller) where T : IPlayerData
    {
        (all ??= []).Add(controller);
        return controller;
    }
}
