using System.Collections;
using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// Shows how one travels to places that are open for a time only.
public sealed class LimitedTransitionController : Component
{
    const string Path = "AnimationPrefabs/Map/Pre_Transition_{0}";

    // The next place may appear while the last cars still pass.
    const float EnoughOfTheRide = 0.7f;

    readonly Dictionary<LimitedTransitionType, SceneObject> limitedPrefabs = [];

    SceneObject? Get(LimitedTransitionType type)
    {
        if (limitedPrefabs.TryGetValue(type, out var known)) return known;
        return Layouts.Find(string.Format(Path, type)) is { } layout ? limitedPrefabs[type] = layout.Copy(Object) : null;
    }

    /// It stays in sight until somebody hides it.
    public void SetActiveAll(bool active)
    {
        foreach (var transition in limitedPrefabs.Values) transition.Active = active;
    }

    /// Ends at once between places that are always open, and with a tap.
    public IEnumerator StartLimitedAnimation(int currentSpotId, int nextSpotId)
    {
        if (LimitedRelationshipLibrary.Relationships.Find(way => way.Id == nextSpotId && way.IsValid || way.Id == currentSpotId) is not { } way
            || currentSpotId == nextSpotId) yield break;
        if (Get(way.limitedTransitionType) is not { } transition) yield break;
        // Back home it runs the other way.
        transition.Rect.Scale = new(way.Id == currentSpotId ? -1 : 1, 1);
        transition.Active = false;
        transition.Active = true;
        var ride = transition.Get<Animator>()!;
        while (ride.NormalizedTime < EnoughOfTheRide && !World.Pointer.Down) yield return null;
    }
}
