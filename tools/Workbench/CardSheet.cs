/*
 * Shows list cards for inspection. Open lays out a grid with one cell for each entry of Cards: it
 * copies the cell's layout, sets the character and then lets the entry's Dress action bring the
 * cell into its state. OpenList fills the game's own list with many members and moves it up and
 * down through a callback of the world.
 */
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.GUI.Competition;
using Quorvin.Model;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// A list card in all its states, and a long list of such cards.
static class CardSheet
{
    const int Columns = 9;

    /// <summary>
    /// The last three groups are made from the values of enums, so a new mode gets a cell of its
    /// own without a change here, except in the second group, which stops after three. The actions
    /// run in Open, after the character is set.
    /// </summary>
    static readonly (int Card, int Level, Action<CharacterListItemRectangular> Dress)[] Cards =
    [
        (1010024, 80, cell => cell.SetNewIcon(true)),
        (1080023, 60, cell => cell.SetLock(true)),
        (1030011, 30, _ => { }),
        (1040010, 12, _ => { }),
        (2000011, 1, _ => { }), (2000072, 1, _ => { }),
        (1090023, 70, cell => Choose(cell, new() { IsDeleteTarget = true, DeleteFlagNumber = 12 })),
        (1090023, 70, cell => Choose(cell, new() { IsFrameTarget = true })),
        (1090023, 70, cell => cell.IsSelected = true),
        (1050011, 40, cell => cell.SetMaterialLevelUpBonusIndication([LevelupBonusEnum.Exp])),
        (1050011, 40, cell => cell.SetMaterialLevelUpBonusIndication([LevelupBonusEnum.Excess])),
        (1060011, 40, cell => cell.SetAbleToAwakeningIcon(true)),
        (1010024, 40, cell => cell.Object.Find("orderSelectedBand")!.Active = cell.Object.Find("favoriteIcon")!.Get<Image>()!.Enabled = true),
        (1010024, 40, cell => cell.Object.Find("reason")!.Get<UnselectableReasonText>()!.Set(UnselectableReason.InDrill, true)),
        (1010024, 40, cell => Layouts.Get("CharacterList/RankingBonus").Copy<CharacterRankingBonus>(cell.Object.Find("rankingBonusTransform")).Set(15)),
        (1010024, 40, cell => Layouts.Get("CharacterList/CompetitionPoint").Copy<CompetitionPointAdjustDisplay>(cell.Object.Find("rankingBonusTransform"))
            .Set(new Model.Master.CompetitionPointAdjustmentCharacter { point = -20 })),
        .. Enum.GetValues<CharacterStatusList.Mode>().Select(mode => (1010024, 80, (Action<CharacterListItemRectangular>)(cell => cell.SetMode(mode, false)))),
        .. Enum.GetValues<CharacterStatusList.Mode>().Take(3)
            .Select(mode => (1090024, 80, (Action<CharacterListItemRectangular>)(cell => cell.SetMode(mode, false)))),
        .. Enum.GetValues<CharacterListItemRectangular.AttentionParameterMode>()
            .Select(mode => (1090023, 50, (Action<CharacterListItemRectangular>)(cell => cell.SetAttentionParameterMode(mode)))),
    ];

    public static void Open()
    {
        ServerConstants.Read();
        var grid = Layouts.Parse($"""
            <Canvas><Shape fill="gradient.skyBackdrop" fillsWindow="true" />
              <Grid name="grid" margin="20" columns="{Columns}" cell="108x134" gap="28,42" />
            </Canvas>
            """).Copy().Find("grid")!;
        foreach (var (card, level, dress) in Cards)
        {
            var cell = Layouts.Get("CharacterList/CharacterListItemRectangular").Copy<CharacterListItemRectangular>(grid);
            // The cell is already in the grid at this point, so an unknown card leaves an
            // undressed cell and the later ones keep their places.
            if (Manager.Master.Character.Get(card) is not { } master) continue;
            cell.SetCharacter(master.CreateCharacter(level), skinOn: true);
            // Has to come after SetCharacter, because Choose takes the character from the cell's
            // Model.
            dress(cell);
        }
    }

    /// Scrolls to the end and back automatically, as fast as a player who is looking for a card.
    public static void OpenList()
    {
        const int Members = 500, Speed = 3000;
        ServerConstants.Read();
        var canvas = Layouts.Parse("""<Canvas><Image picture="ui/backgrounds/clubroom" mode="cover" fillsWindow="true" /></Canvas>""").Copy();
        var list = Layouts.Get("Scene/CharacterList").Find("members")!.Copy<GridViewControllerForCharaList>(canvas);
        // Set before the list gets its members, so that cells are decorated from the first filling
        // on.
        list.SetCharacterInfo = cell =>
        {
            list.Get<ListItemRectangularDecorationController>()!.SetCharacterInfo(cell);
            list.Get<ListItemRectangularStatusMode>()!.SetCharacterInfo(cell);
        };
        var cards = Manager.Master.Character.ObjectList;
        // The cards repeat when there are fewer than 500: with 200 cards, member 200 is the first
        // card again. The ids from 1 to 500 keep such members apart.
        list.SetCharacterList([.. Enumerable.Range(0, Members).Select(i =>
        {
            var member = cards[i % cards.Count].CreateCharacter(30);
            member.id = (ulong)i + 1;
            return member;
        })]);
        var world = World.Current;
        float speed = Speed;
        var view = list.Get<ScrollView>()!;
        world.Callbacks.Add(() =>
        {
            // The direction changes at the ends and is kept in between: at 1 or above the speed
            // becomes 3000, at 0 or below -3000, and at 0.4 it stays as it was. A frame of 0.02 s
            // moves the list by 60 units.
            speed = view.NormalizedPosition.Y switch { >= 1 => Speed, <= 0 => -Speed, _ => speed };
            list.Place += speed * world.Delta;
        });
    }

    /// <summary>
    /// The marks for deletion and framing belong to a list element and not to a character, so the
    /// cell's character is wrapped in the element and set a second time.
    /// </summary>
    static void Choose(CharacterListItemRectangular cell, CharacterListElement element)
    {
        element.Chara = (Character)cell.Model!;
        cell.SetCharacter(element);
    }
}
