using Quorvin.Card;
using Quorvin.Scene.Stair;
using Quorvin.TownMap;

namespace Quorvin.Scene.MyPage;

/// Shows the stadium under the sky that is seen from home.
public sealed class MatchDoor : Component
{
    [Layout] readonly Image picture = null!;

    protected override void OnCreated() => Watch(() => CardPlace.Now,
        _ => picture.Picture = BackgroundTransition.ByHour($"ui/backgrounds/{TownPictures.Of("stadium")}"));
}
