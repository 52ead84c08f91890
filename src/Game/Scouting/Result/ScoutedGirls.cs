using Quorvin.Characters;

namespace Quorvin.GUI;

/// The new girls are happy to have come: in a row, or beside the card of a single one.
public sealed class ScoutedGirls : Component
{
    const int SlowestPace = 6, Paces = 3;       // so that they don't all jump at the same time

    readonly List<SmallFigure> figures = [];

    [Layout] readonly SceneObject row = null!;
    [Layout] readonly SmallFigure girl = null!, alone = null!;

    public void Show(IReadOnlyList<Character> cards)
    {
        alone.Object.Active = cards.Count == 1;
        if (cards is [var only]) alone.Person = PersonIds.Of(only.CharacterProfileId);
        List<Character> girls = [.. cards.DistinctBy(card => card.CharacterProfileId)];
        figures.Fill(cards.Count == 1 ? [] : girls, () => girl.Object.Copy<SmallFigure>(row), (figure, card) =>
        {
            figure.Person = PersonIds.Of(card.CharacterProfileId);
            figure.Motion = card.Rarity >= RarityEnum.SSR ? "jump" : "cheer";
            figure.Pace = SlowestPace + card.CharacterProfileId % Paces;
        });
    }
}
