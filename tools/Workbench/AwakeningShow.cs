/*
 * Builds a card at a fixed level together with its awakened form, and shows either the result
 * dialog or the animations that lead to it. The constants are read before the cards are made, and
 * the player's characters are set to just the awakened card. The materials animation comes first
 * and starts the awakening itself through its callback.
 */
using Quorvin.Dialog;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The awakening of a card, and its result.
static class AwakeningShow
{
    const int Level = 50;

    /// <param name="which">The card before the awakening; with "Result", only the result is shown.</param>
    public static void Enter(string which)
    {
        ServerConstants.Read();
        string[] words = which.Split(' ');
        var girl = Master.Character.Get(Exhibits.Number(words[0]))!.CreateCharacter(Level);
        girl.id = 1;
        var awakened = girl.Awakened(Master.Character.Get(girl.GetAwakening()!.resultCharacterId)!);
        Player.Character.Set(new() { characters = [awakened] });
        if (words.Contains("Result"))
        {
            AwakeningResultDialog.Open(new(girl, awakened));
            return;
        }
        var canvas = Layouts.Parse("""<Canvas order="10"><Object name="stage" size="1280x720" /></Canvas>""").Copy().Find("stage")!;
        Layouts.Get("Growth/AwakeningMaterials").Copy<AwakeningMaterialAnimation>(canvas)
            .Play([], girl.CharacterMaster!, awakened.Rarity > RarityEnum.SSR, () =>
        {
            // This is the same comparison that was passed to the materials animation, so both have
            // to change together.
            if (awakened.Rarity > RarityEnum.SSR) Layouts.Get("Growth/URAwakeningAnimation").Copy<URAwakeningAnimation>(canvas).Play(girl, awakened);
            else Layouts.Get("Growth/AwakeningAnimation").Copy<AwakeningAnimation>(canvas).Play(girl, awakened);
        });
    }
}
