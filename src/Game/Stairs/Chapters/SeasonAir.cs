namespace Quorvin.Scene.Stair;

/// What is in the air in each quarter of the year.
public sealed class SeasonAir : Component
{
    [Layout] readonly List<SceneObject> seasons = [];

    public void Show(int quarter)
    {
        foreach (var (i, season) in seasons.Index()) season.Active = i == quarter;
    }
}
