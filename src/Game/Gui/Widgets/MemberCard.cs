using Quorvin.Model;
using SkiaSharp;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.GUI;

/// Fills a member's card or thumb: frame and window by rarity, and the marks on it. A layout may leave out any part.
public sealed class MemberCard : Component
{
    [Layout] readonly Shape? frame = null, window = null, inside = null;
    [Layout] readonly Image? pattern = null;
    [Layout] readonly RarityPlate? rarityPlate = null;
    [Layout] readonly PositionMark? positionMark = null;
    [Layout] readonly ElementMark? elementMark = null;
    [Layout] readonly Text? levelText = null;
    [Layout] readonly Marks? breakMarks = null;
    [Layout] readonly SceneObject? newTag = null, lockMark = null, selectionFrame = null;

    [Layout] public RarityEnum Rarity { get; set => Put(ref field, value); }
    [Layout] public Position.Index Position { get; set => Put(ref field, value); } = Model.Position.Index.None;
    [Layout] public Element Element { get; set => Put(ref field, value); } = Element.None;
    [Layout] public string Level { get; set => Put(ref field, value); } = "";
    [Layout] public int Breaks { get; set => Put(ref field, value); }
    [Layout] public bool IsNew { get; set => Put(ref field, value); }
    [Layout] public bool Locked { get; set => Put(ref field, value); }
    [Layout] public bool Selected { get; set => Put(ref field, value); }

    void Put<T>(ref T value, T next)
    {
        value = next;
        if (Created) Paint();
    }

    protected override void OnCreated() => Paint();

    void Paint()
    {
        frame?.Fill = Fill.Parse($"rarity.{Rarity}.frame{(Rarity > RarityEnum.R ? " corner" : "")}");
        window?.Fill = Fill.Parse($"rarity.{Rarity}.window");
        inside?.Fill = new([SKColors.White, Fill.Parse($"rarity.{Rarity}.window").First.Toward(SKColors.White, 0.25f)]);
        pattern?.Picture = Picture.Find($"ui/parts/card-{(Rarity == RarityEnum.UR ? RarityEnum.SSR : Rarity)}".ToLowerInvariant());
        rarityPlate?.Rarity = Rarity;
        positionMark?.Position = Position;
        positionMark?.Object.Active = Position != Model.Position.Index.None;
        elementMark?.Element = Element;
        levelText?.Value = Level;
        breakMarks?.Value = Breaks;
        newTag?.Active = IsNew;
        lockMark?.Active = Locked;
        selectionFrame?.Active = Selected;
    }
}
