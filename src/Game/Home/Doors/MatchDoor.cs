using Quorvin.Card;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene.MyPage;

/// Shows the stadium under the sky that is seen from home.
public sealed class MatchDoor : Component
{
    const string Stadium = "ui/backgrounds/stadium";

    [Layout] readonly Image picture = null!;

    protected override void OnCreated() => Watch(() => CardPlace.Now, _ => picture.Picture = BackgroundTransition.ByHour(Stadium));
}
