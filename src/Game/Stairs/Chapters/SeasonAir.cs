namespace Quorvin.Scene.Stair;

/// Leaves, petals or snow in the air, by quarter.
public sealed class SeasonAir : Component
{
    [Layout] readonly List<SceneObject> seasons = [];

    public void Show(int quarter)
    {
        foreach (var (i, season) in seasons.Index()) season.Active = i == quarter;
    }
}
