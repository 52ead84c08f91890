using System.Numerics;

namespace Quorvin.Card;

/// Where an animated girl stands in one kind of view, and the glitter around her. Both positions are relative to the center of the screen.
public sealed class URSituationCardLayoutParam
{
    [Layout] public SituationCardViewType ViewType { get; set; }
    [Layout] public Vector2 OffsetPosition { get; set; }
    [Layout] public Vector2 Scale { get; set; } = Vector2.One;
    [Layout] public Vector2 ParticleOffsetPosition { get; set; }
    [Layout] public Vector2 ParticleScale { get; set; } = Vector2.One;
}
