using Quorvin.Characters;

namespace Quorvin.GUI;

/// Those who have come are glad of it: in a row, or beside her card who came alone.
public sealed class ScoutedGirls : Component
{
    const int SlowestPace = 6, Paces = 3;       // they don't jump all at once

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
