using Quorvin.Dirarorev;

namespace Quorvin.Card;

/// Tints a place that only has a picture for the day.
public sealed class HourLight : Component
{
    protected override void OnCreated() => Watch(() => CardPlace.Now, time => Get<Shape>()!.Fill = SimpleBGController.LightOf(time));
}
