namespace Quorvin.GUI;

/// Explains the marks on a member's card when the pointer rests on it.
public sealed class CardLegend : HoverBalloon
{
    /// What the current screen can use her for, shown beside the marks.
    public string Use { get; set; } = "";

    protected override SceneObject? Make(SceneObject canvas)
    {
        if (Get<CharacterListItem>() is not { Model: { CharacterMaster: { } card } girl } cell || card.IsMaterial()) return null;
        var words = Layouts.Get("CharacterList/Legend").Copy<CardLegendWords>(canvas);
        words.Show(girl, cell.ShowsForm, Get<MemberCard>()!.TellsElement, Use);
        return words.Object;
    }
}
