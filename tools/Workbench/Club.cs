/*
 * Sets up a new school from local content and opens one of its screens. Found reads the constants
 * and the starting player, adds cards if asked to, and fills the Player stores; Enter calls it
 * before it opens a dialog or changes the scene.
 */
using System.Text;
using Quorvin.Dialog;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The club room of a new school.
static class Club
{
    public static void Enter(string view)
    {
        Found();
        // Sorts by the last digit of the id, so 11, 21, 12 stay in this order. A view other than
        // Titles and Team has to be a name in ClubRoomScene.ViewMode, or Enum.Parse throws.
        if (view == "Titles") EpithetConfigDialog.Open([.. Manager.Master.Epithet.ObjectList.OrderBy(title => title.id % 10)]);
        else if (view == "Team") OpenTeam();
        else ClubRoomScene.ChangeScene(new() { initViewMode = Enum.Parse<ClubRoomScene.ViewMode>(view) });
    }

    // A strong girl has just joined.
    static void OpenTeam()
    {
        Player.TutorialProgress.Set(new() { finished = true });
        // If all girls are in the team, Find gives null and nobody gets the experience.
        Player.Character.Characters.Find(girl => !Player.Team.GetCharactersInOrder().Contains(girl))?.AddExperience(10_000);
        CharacterMenuScene.ChangeScene();
    }

    /// Gives the game the data of the school.
    /// <param name="cards">The minimum number of cards. They include all girls.</param>
    public static NewPlayer Found(int cards = 0)
    {
        ServerConstants.Read();
        var start = GameJson.Read<NewPlayer>(Encoding.UTF8.GetString(ContentFiles.Read("server/newplayer.json")!))!;
        AddCards(start.characters, cards);
        Player.User.Set(new() { user = start.user });
        Player.Character.Set(new() { characters = start.characters });
        Player.CharacterProfiles.Set(new() { characterProfiles = start.characterProfiles });
        Player.Team.Set(new() { order = start.order });
        return start;
    }

    static void AddCards(List<Character> characters, int cards)
    {
        var rows = Manager.Master.Character.ObjectList;
        // Starts behind the existing cards, so a school with 30 cards gets none for 25 and two for
        // 32, with the ids 31 and 32. These are free as long as the first cards use the ids up to
        // their count.
        for (int i = characters.Count; i < cards; i++)
        {
            var card = rows[i % rows.Count].CreateCharacter(30);
            card.id = (ulong)i + 1;
            characters.Add(card);
        }
    }
}
