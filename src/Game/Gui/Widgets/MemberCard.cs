/*
 * Holds the values shown on a member's card and passes them to the shapes, texts and marks that
 * the layout provides. Property setters go through Put, which stores the value and repaints the
 * parts that depend on it, but only once the component is created. Values set earlier wait in
 * their fields until OnCreated paints them, so callers may fill a card before or after its
 * creation.
 */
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
    [Layout] readonly Marks? breakMarks = null, furtherBreakMarks = null;
    [Layout] readonly SceneObject? newTag = null, lockMark = null, selectionFrame = null;

    [Layout] public RarityEnum Rarity { get; set => Put(ref field, value, PaintRarity); }

    /// Uses the frame of the hall of fame instead of that of the rarity.
    [Layout] public bool HallOfFame { get; set => Put(ref field, value, PaintRarity); }
    [Layout] public Position.Index Position { get; set => Put(ref field, value, PaintPosition); } = Model.Position.Index.None;

    /// For material cards: their use.
    public Position.StuffIndex? Material { get; set => Put(ref field, value, PaintPosition); }

    [Layout] public Element Element { get; set => Put(ref field, value, static card => card.elementMark?.Element = card.Element); } = Element.None;
    [Layout] public string Level { get; set => Put(ref field, value, static card => card.levelText?.Value = card.Level); } = "";
    [Layout] public int Breaks { get; set => Put(ref field, value, PaintBreaks); }
    [Layout] public bool IsNew { get; set => Put(ref field, value, static card => card.newTag?.Active = card.IsNew); }
    [Layout] public bool Locked { get; set => Put(ref field, value, static card => card.lockMark?.Active = card.Locked); }
    [Layout] public bool Selected { get; set => Put(ref field, value, static card => card.selectionFrame?.Active = card.Selected); }

    /// Whether the card shows its element.
    public bool TellsElement => elementMark?.Object.Active == true && FromSecondDay.HasCome;

    /// Shows the card's table row, without the player's changes to it.
    public void Show(Model.Master.Character card) =>
        (Rarity, Position, Element) = (card.Rarity, card.MarkedPosition, card.Element);

    /// <summary>
    /// Stores before painting, because the painters read the card's properties instead of receiving
    /// the value. An equal value stops here, so setting the same level twice paints once.
    /// </summary>
    void Put<T>(ref T value, T next, Action<MemberCard> paint)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        if (Created) paint(this);
    }

    protected override void OnCreated()
    {
        PaintRarity(this);
        PaintPosition(this);
        elementMark?.Element = Element;
        PaintBreaks(this);
        // Doesn't deactivate what another component may have activated.
        if (Level != "") levelText?.Value = Level;
        // A flag that is still false is skipped only here; after creation, a change back to false
        // does deactivate its object.
        if (IsNew) newTag?.Active = true;
        if (Locked) lockMark?.Active = true;
        if (Selected) selectionFrame?.Active = true;
    }

    /// <summary>
    /// Splits the breaks over two rows. If the first has 5 marks, 7 breaks light all of them and 2
    /// in the second; 3 breaks give the second -2, which lights none. A layout with the second row
    /// also needs the first, whose Count is read.
    /// </summary>
    static void PaintBreaks(MemberCard card)
    {
        card.breakMarks?.Value = card.Breaks;
        card.furtherBreakMarks?.Value = card.Breaks - card.breakMarks!.Count;
    }

    /// <summary>
    /// The hall of fame overrides the rarity for frame, window and pattern, while the plate still
    /// gets the card's own rarity.
    /// </summary>
    static void PaintRarity(MemberCard card)
    {
        string look = card.HallOfFame ? "HallOfFame" : $"{card.Rarity}";
        card.frame?.Fill = Fill.Parse($"rarity.{look}.frame{(card.HallOfFame || card.Rarity > RarityEnum.R ? " corner" : "")}");
        card.window?.Fill = Fill.Parse($"rarity.{look}.window");
        card.inside?.Fill = new([SKColors.White, Fill.Parse($"rarity.{look}.window").First.Toward(SKColors.White, 0.25f)]);
        // UR and the hall of fame share the SSR picture, "ui/parts/card-ssr".
        card.pattern?.Picture =
            Picture.Find($"ui/parts/card-{(card.HallOfFame || card.Rarity == RarityEnum.UR ? RarityEnum.SSR : card.Rarity)}".ToLowerInvariant());
        card.rarityPlate?.Rarity = card.Rarity;
    }

    static void PaintPosition(MemberCard card)
    {
        if (card.positionMark is not { } mark) return;
        (mark.Material, mark.Position) = (card.Material, card.Position);
        // With neither a material nor a position, the whole mark is hidden.
        mark.Object.Active = card.Material != null || card.Position != Model.Position.Index.None;
    }
}
