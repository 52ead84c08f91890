using Quorvin.Adventure;
using Quorvin.Characters;
using Quorvin.Seasons;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// Shows as many companions as there is room for, in front of the current place.
public sealed class JourneyCompany : Component
{
    [Layout] readonly List<SmallFigure> figures = [];
    [Layout] readonly Image? place;

    /// One for each map.
    [Layout] readonly List<string> places = [];

    protected override void OnCreated()
    {
        string[] others = [.. figures.Select(figure => figure.Person)];
        Watch(() => AdventureManager.I.AdventureDetail.orderCharacters, _ => Show(others));
    }

    /// <param name="others">Shown as long as there are no companions.</param>
    void Show(string[] others)
    {
        var journey = AdventureManager.I;
        var company = journey.AdventureOrder.OrderCharacters.Select(cell => cell.Character).OfType<Character>().ToList();
        foreach (var (n, figure) in figures.Index())
            figure.Person = company.Count == 0 ? others[n] : n < company.Count ? PersonIds.Of(company[n].CharacterProfileId) : "";
        if (place == null || places.Count == 0) return;
        int map = Math.Clamp(journey.CurrentAdventureMap.OrderNumber, 1, places.Count);
        place.Picture = InSeason.Of(Picture.Find(places[map - 1]));
    }
}
