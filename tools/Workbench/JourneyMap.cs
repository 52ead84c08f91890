/*
 * Builds the state of an adventure by hand and opens its map; KeepScrolling then moves the camera
 * between 0 and 680, there and back in about 6.3 seconds, as the cosine repeats after 2π.
 */
using Quorvin.Adventure;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// One of the three maps, at which three girls have just arrived.
static class JourneyMap
{
    public static void Enter(int map)
    {
        var school = Endings.Begin();
        var content = new GameContent(GameServer.FindAssets(), "ja");
        // The first three girls of the school bat 1 to 3 at positions 3 to 5. Only squares of the
        // given map are taken, each with its first content, so a number without a map gives no
        // squares.
        AdventureManager.I.SetAdventureDetail(new()
        {
            state = AdventureDetail.InPlay,
            resource = new() { point = 20, trustPoint = 3 },
            orderCharacters = [.. school.characters!.Take(3)
                .Select((girl, n) => new AdventureCharacterInfo { userCharacterId = girl.id, battingOrder = n + 1, position = n + 3 })],
            defaultOrderCharacters = [.. content.Table<JourneyTownsperson>().Select((person, place) => new AdventureDefaultOrderCharacterInfo
            {
                id = (ulong)place + 1, characterId = person.characterId, level = 10, position = person.position,
            })],
            squares = [.. content.Table<JourneySquare>().Where(square => Master.AdventureSquare.Get(square.id)?.adventureMapId == map)
                .Select(square => new AdventureSquaresInfo { adventureSquareId = square.id, category = square.category,
                    adventureSquareContentIds = [square.Contents.First()] })],
        });
        // Comes last, so that the scene finds the adventure already set.
        OrivelleAdventureMapScene.ChangeScene();
    }

    /// Scrolls from one end to the other and back.
    public static void KeepScrolling(World world) =>
        world.Callbacks.Add(() => world.Scenes.Find<HorizontalScroller>()?.SetCameraPosition(340 - 340 * MathF.Cos((float)world.Time)));
}
