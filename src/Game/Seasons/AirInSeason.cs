namespace Quorvin.Seasons;

/// Things that fly through the air outdoors in the current season.
public sealed class AirInSeason : Component
{
    static readonly string[] Kinds = ["petals", "sparkles", "leaves-autumn", "snow"];

    protected override void OnEnabled() => Get<Particles>()!.Kind = ParticleKind.Parse(Kinds[(int)TimeOfYear.Now]);
}
