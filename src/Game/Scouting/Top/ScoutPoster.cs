/*
 * Puts the girls of a scouting on the poster, each with a plate for her name, rarity and a hint
 * about the player's own card. Show matches girls, figures and plates by index, so there must be a
 * plate for each figure. IsPainted tells when the figures are there, and the scene can wait for
 * it.
 */
using Quorvin.Characters;
using Quorvin.Dirarorev;

namespace Quorvin.Scene;

/// The three girls of a scouting in front of its background.
public sealed class ScoutPoster : Component
{
    [Layout] readonly SimpleBGController place = null!;
    [Layout] readonly LiveFigure[] figures = [];
    [Layout] readonly SceneObject[] plates = [];

    /// <summary>
    /// Where nothing is drawn, no figure would ever need to arrive, so that counts as painted.
    /// </summary>
    public bool IsPainted => !World.Drawn || Array.TrueForAll(figures, figure => figure.IsThere);

    public void Show(Gacha gacha)
    {
        place.Place = gacha.Place;
        var girls = gacha.Girls;
        foreach (var (i, figure) in figures.Index())
        {
            var card = girls.ElementAtOrDefault(i);
            plates[i].Active = card != null;
            figure.Shot = card == null ? new("") : Match.Bearing.Greeting(card.Standing(), card);
            if (card == null) continue;
            plates[i].Find<Text>("name").Value = card.GetCharacterProfile()?.FullName ?? "";
            var rarity = plates[i].Find("rarity")!;
            rarity.Get<RarityPlate>()!.Rarity = card.Rarity;
            rarity.Active = TutorialData.GetTutorialFinished();
            // Girls whom the club doesn't have yet have no mark.
            var own = Player.Character.BestRarityOf(card.characterProfileId);
            plates[i].Find("stronger")!.Active = own != null;
            plates[i].Find("stronger")!.Find<Text>("label").Value = Localize.I.Format("ScoutStrongerCard", own);
        }
    }
}
