namespace Quorvin.GUI;

/// The diamond with a fielding position or a pitcher's role.
public sealed class PositionMark : Component
{
    [Layout] readonly Shape plate = null!;
    [Layout] readonly Text label = null!;
    [Layout] readonly Image? icon;

    /// For material cards: their use instead of a position.
    public Position.StuffIndex? Material
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    }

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
        icon?.Picture = Material is { } material ? Picture.Find("ui/icons/" + IconOf(material)) : null;
        plate.Fill = Theme.Color("position." + (Material != null ? "designated" : Group()));
        string name = Material != null ? "" : Texts.Get($"PositionIndexShort{Position}");
        // There is room for one Japanese character or two letters. The first character of 中継 would mean the center fielder.
        label.Value = name is not [>= '\u3000', ..] ? name : Position == Model.Position.Index.Receiver ? name[1..2] : name[..1];
    }

    static string IconOf(Position.StuffIndex material) => material switch
    {
        Model.Position.StuffIndex.Awakening => "awaken",
        Model.Position.StuffIndex.Sell => "coin",
        Model.Position.StuffIndex.Skill => "skill",
        _ => "level-up",
    };

    string Group() => Position switch
    {
        Model.Position.Index.Pitcher or >= Model.Position.Index.Starting and <= Model.Position.Index.Closer => "pitcher",
        Model.Position.Index.Catcher => "catcher",
        >= Model.Position.Index.First and <= Model.Position.Index.ShortStop => "infield",
        >= Model.Position.Index.Left and <= Model.Position.Index.Right => "outfield",
        Model.Position.Index.PinchHitter => "designated",
        _ => "bench",
    };
}
