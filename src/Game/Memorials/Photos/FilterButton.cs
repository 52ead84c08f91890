using Quorvin.Card;

namespace Quorvin.Scene;

/// A position or a girl whose photos are shown while the button is on.
public sealed class FilterButton : Component
{
    // Only one of the two is set.
    [Layout] readonly PositionMark? position = null;
    [Layout] readonly Image? character = null;

    public Toggle Toggle => field ??= Get<Toggle>()!;
    public int Id { get; private set; }

    public void Init(int id)
    {
        Id = id;
        position?.Position = (Position.Index)id;
        character?.Picture = PhotoPictures.Of(id);
    }
}
