using Quorvin.Model;

namespace Quorvin.GUI;

/// The diamond of a fielding position, or of what a pitcher is for.
public sealed class PositionMark : Component
{
    [Layout] readonly Shape plate = null!;
    [Layout] readonly Text label = null!;

    [Layout] public Position.Index Position
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    } = Model.Position.Index.Bench;

    protected override void OnCreated() => Paint();

    void Paint()
    {
        plate.Fill = Theme.Colour("position." + Position switch
        {
            Model.Position.Index.Pitcher or >= Model.Position.Index.Starting and <= Model.Position.Index.Closer => "pitcher",
            Model.Position.Index.Catcher => "catcher",
            >= Model.Position.Index.First and <= Model.Position.Index.ShortStop => "infield",
            >= Model.Position.Index.Left and <= Model.Position.Index.Right => "outfield",
            Model.Position.Index.PinchHitter => "designated",
            _ => "bench",
        });
        string name = Texts.Get($"PositionIndexShort{Position}");
        label.Value = name is [>= '\u3000', ..] ? name[..1] : name;      // room for one sign or two letters
    }
}
