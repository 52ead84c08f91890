namespace Quorvin.Seasons;

/// What flies outdoors at this time of the year.
public sealed class AirInSeason : Component
{
    static readonly string[] Kinds = ["petals", "sparkles", "leaves-autumn", "snow"];

    protected override void OnEnabled() => Get<Particles>()!.Kind = ParticleKind.Parse(Kinds[(int)TimeOfYear.Now]);
}
