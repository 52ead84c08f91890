using Quorvin.Model.Master;

namespace Quorvin.Model;

/// What a drill has done for a card.
public abstract class DrillEffectOrigin
{
    public abstract DrillEffectType Type { get; }
}
