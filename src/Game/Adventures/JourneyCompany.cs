using Quorvin.Adventure;
using Quorvin.Characters;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// Shows those who are along, as far as there is room, and the place where they are.
public sealed class JourneyCompany : Component
{
    [Layout] readonly List<SmallFigure> figures = [];
    [Layout] readonly Image? place;

    /// By map.
    [Layout] readonly List<string> places = [];

    protected override void OnEnabled() => Show();

    public void Show()
    {
        var journey = AdventureManager.I;
        var company = journey.AdventureOrder.OrderCharacters.Select(cell => cell.Character).OfType<Character>().ToList();
        foreach (var (figure, girl) in figures.Zip(company)) figure.Person = PersonIds.Of(girl.CharacterProfileId);
        if (place != null && places.Count > 0) place.Picture = Picture.Find(places[Math.Clamp(journey.CurrentAdventureMap.OrderNumber, 1, places.Count) - 1]);
    }
}
