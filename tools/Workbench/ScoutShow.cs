/*
 * Creates a character for each listed card, stores them as the player's and opens the result scene
 * with the same list. If it reads itself, the coroutine then keeps advancing the animation and
 * never ends on its own; otherwise it ends once the scene change is requested.
 */
using System.Collections;
using System.Globalization;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The animation after a draw, with these cards.
static class ScoutShow
{
    const float BetweenTaps = 0.8f;

    /// <param name="cards">Their ids, separated by commas.</param>
    public static IEnumerator Enter(string cards, bool readsItself)
    {
        ServerConstants.Read();
        List<Character> girls = [];
        foreach (string id in cards.Split(',')) girls.Add(Make(int.Parse(id, CultureInfo.InvariantCulture), girls));
        Player.Character.Set(new() { characters = girls });
        GachaResultScene.ChangeScene(new() { characters = girls, freebies = [new() { giftableType = "Item::Medal", giftableId = 8, amount = 5 }] });
        while (readsItself)
        {
            yield return Wait.Seconds(BetweenTaps);
            World.Current.Scenes.Find<GachaAnimation>()?.DoNext();
        }
    }

    /// <summary>
    /// Runs before the card joins the list, so "5,5" gives the ids 1 and 2, and only the first is
    /// new.
    /// </summary>
    static Character Make(int id, List<Character> before)
    {
        var girl = Master.Character.Get(id)!.CreateCharacter(1);
        (girl.id, girl.isNew) = ((ulong)before.Count + 1, !before.Exists(card => card.characterId == id));
        return girl;
    }
}
