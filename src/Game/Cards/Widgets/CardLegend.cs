namespace Quorvin.GUI;

/// Names the marks on a member's card when the pointer rests on it.
public sealed class CardLegend : HoverBalloon
{
    /// What she is good for here, beside her marks.
    public string Use { get; set; } = "";

    protected override SceneObject? Make(SceneObject canvas)
    {
        if (Get<CharacterListItem>() is not { Model: { CharacterMaster: { } card } girl } cell || card.IsMaterial()) return null;
        var words = Layouts.Get("CharacterList/Legend").Copy<CardLegendWords>(canvas);
        words.Show(girl, cell.ShowsForm, Get<MemberCard>()!.TellsElement, Use);
        return words.Object;
    }
}
