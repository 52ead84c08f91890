using System.Collections;
using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// The animation for traveling to temporary places.
public sealed class LimitedTransitionController : Component
{
    const string Path = "AnimationPrefabs/Map/Pre_Transition_{0}";

    // The next place may appear before the animation is complete.
    const float EnoughOfTheRide = 0.7f;

    readonly Dictionary<LimitedTransitionType, SceneObject> limitedPrefabs = [];

    SceneObject? Get(LimitedTransitionType type)
    {
        if (limitedPrefabs.TryGetValue(type, out var known)) return known;
        return Layouts.Find(string.Format(Path, type)) is { } layout ? limitedPrefabs[type] = layout.Copy(Object) : null;
    }

    /// Keeps it visible until it is hidden.
    public void SetActiveAll(bool active)
    {
        foreach (var transition in limitedPrefabs.Values) transition.Active = active;
    }

    /// Completes at once between permanent places, or after a tap.
    public IEnumerator StartLimitedAnimation(int currentSpotId, int nextSpotId)
    {
        if (LimitedRelationshipLibrary.Relationships.Find(way => way.Id == nextSpotId && way.IsValid || way.Id == currentSpotId) is not { } way
            || currentSpotId == nextSpotId) yield break;
        if (Get(way.limitedTransitionType) is not { } transition) yield break;
        // On the way home, the animation is mirrored.
        transition.Rect.Scale = new(way.Id == currentSpotId ? -1 : 1, 1);
        transition.Active = false;
        transition.Active = true;
        var ride = transition.Get<Animator>()!;
        while (ride.NormalizedTime < EnoughOfTheRide && !World.Pointer.Down) yield return null;
    }
}
