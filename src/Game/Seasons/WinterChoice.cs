namespace Quorvin.Seasons;

/// One thing in winter, another in the rest of the year.
public sealed class WinterChoice : Component
{
    [Layout] readonly SceneObject winter = null!, otherwise = null!;

    protected override void OnCreated() => (winter.Active, otherwise.Active) = (TimeOfYear.IsWinter, !TimeOfYear.IsWinter);
}
