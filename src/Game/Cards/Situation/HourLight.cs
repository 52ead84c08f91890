using Quorvin.Dirarorev;

namespace Quorvin.Card;

/// Lies over a place that has only a picture for the day.
public sealed class HourLight : Component
{
    protected override void OnCreated() => Watch(() => CardPlace.Now, time => Get<Shape>()!.Fill = SimpleBGController.LightOf(time));
}
