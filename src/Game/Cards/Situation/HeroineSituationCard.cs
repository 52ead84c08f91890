using System.Numerics;

namespace Quorvin.Card;

/// A still picture whose place follows its own scale.
public sealed class HeroineSituationCard : NormalSituationCard
{
    public override void SetCenterJustificationPosition(Vector2 position) => base.SetCenterJustificationPosition(position * Rect.Scale);
}
