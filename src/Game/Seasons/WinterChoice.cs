namespace Quorvin.Seasons;

/// Shows one object in winter, and another in the rest of the year.
public sealed class WinterChoice : Component
{
    [Layout] readonly SceneObject winter = null!, otherwise = null!;

    protected override void OnCreated() => (winter.Active, otherwise.Active) = (TimeOfYear.IsWinter, !TimeOfYear.IsWinter);
}
