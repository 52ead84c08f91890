/*
 * Looks up the cards behind the given ids, sorts the sale into one of three kinds, and words the
 * dialog and its warnings accordingly. Show prepares everything; Sell then hands the ids, the kind
 * and the callbacks to CharacterSellResultDialog, which sends the request and closes this dialog
 * when the answer arrives.
 */
namespace Quorvin.Scene;

/// Asks the player to confirm that these members leave the school, or that these items are sold.
public sealed class CharacterSellConfirmDialog : DialogBase<CharacterSellConfirmDialog, CharacterSellConfirmDialog.Argument>
{
    public sealed class Argument
    {
        public List<ulong> selectedItems = [];

        /// The cards are in the reserve.
        public bool InWarehouses;

        /// Runs after the player has closed the result.
        public Action? OnComplete;
    }

    /// <summary>
    /// Caps only the amounts displayed here; the result dialog works out the real proceeds from the
    /// balances.
    /// </summary>
    const ulong MostShown = 99_999_999;

    /// These refusals need no more than the server's message.
    static readonly List<Reason> HandlingErrorCodes = [Reason.CardInUse];

    [Layout] readonly Button cancelButton = null!, submitButton = null!;
    [Layout] readonly SceneObject rarityWarning = null!, successOrderWarning = null!;
    [Layout] readonly Text titleText = null!, question = null!, submitText = null!, selectedCount = null!, toBeTeamMoneyText = null!,
        toBePersonalMoneyText = null!, supporterWarning = null!;
    [Layout] readonly CharacterIconsSequentialLoader characterIcons = null!;

    Argument argument = new();
    Leaving leaving;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        submitButton.OnOneClick(Sell);
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        // Ids for which no card is found drop out here, and the rarest cards come first in the
        // icons.
        List<Character> characters = [.. argument.selectedItems
            .Select(id => argument.InWarehouses ? Player.Warehouses.GetCharacterById(id) : Player.Character.GetCharacterById(id))
            .OfType<Character>().OrderByDescending(character => character.Rarity)];
        // Profiles that still have a card in the club or the reserve after the sale.
        var staying = Player.Character.Characters.Concat(Player.Warehouses.Characters).Except(characters).Select(card => card.CharacterProfileId).ToHashSet();
        bool things = characters.TrueForAll(character => character.CharacterMaster?.IsMaterial() == true);
        // Material cards alone make SellThings. Otherwise it is SellSpares if each profile sold
        // keeps another card, else SellPlayers. With two cards of one profile, selling one gives
        // SellSpares, selling both SellPlayers.
        leaving = things ? Leaving.SellThings
            : characters.TrueForAll(card => staying.Contains(card.CharacterProfileId)) ? Leaving.SellSpares : Leaving.SellPlayers;
        // The text keys are built from the names of the Leaving values, such as SellSparesTitle,
        // so renaming a value means renaming its texts too.
        titleText.Value = Localize.I.Get($"{leaving}Title");
        question.Value = Localize.I.Get($"{leaving}Body");
        submitText.Value = things ? Localize.I.Get("SellThingsSubmit") : Localize.I.Get("SellSubmit");
        rarityWarning.Active = !things && characters.Exists(character => character.Rarity > RarityEnum.R);
        successOrderWarning.Active = characters.Exists(character => character.IsInSuccessOrder());
        supporterWarning.Value = TrustDeepening.WarningBefore(argument.selectedItems);
        selectedCount.Value = $"{characters.Count}";
        toBeTeamMoneyText.Value = Shown(characters, CharacterSellPrices.GetClubBudget);
        toBePersonalMoneyText.Value = Shown(characters, CharacterSellPrices.GetPocketMoney);
        characterIcons.Load(characters);
    }

    static string Shown(List<Character> characters, Func<Character, ulong> price)
    {
        ulong sum = characters.Aggregate(0ul, (sum, character) => sum + price(character));
        return sum.UpTo(MostShown);
    }

    void Sell()
    {
        // With nothing selected, the button sends no request and the dialog stays open.
        if (argument.selectedItems.Count > 0)
            CharacterSellResultDialog.Sell(new(argument.selectedItems, []), leaving, Close, argument.OnComplete, HandlingErrorCodes);
    }
}
