using R3;

namespace Quorvin.Scene;

/// All new cards of a draw, with the best one enlarged.
public sealed partial class GachaResultView : Component
{
    GachaResultScene.Argument? resultArgument;

    /// Its colors depend on the rarity of the best card.
    [Layout] readonly Shape sky = null!;
    [Layout] readonly ScoutResult scoutResult = null!;
    [Layout] readonly ScoutedGirls girls = null!;
    [Layout] readonly SingleGachaResult best = null!;
    [Layout] readonly SceneObject exchangePointMenu = null!, commands = null!;
    [Layout] readonly Text exchangePointAmount = null!;
    [Layout] readonly Gauge exchangeGauge = null!;
    [Layout] readonly ScoutConfirmButton retryButton = null!;
    [Layout] readonly ScoutContentTicket ticketMenu = null!;
    [Layout] readonly SellModeFooterInScoutResult sellModeFooter = null!;
    [Layout] readonly Toggle sellButton = null!;
    [Layout] readonly SceneObject rosterFull = null!;
    [Layout] readonly SocialShareController shareResultButton = null!;
    [Layout] readonly StrongerLineUpTag strongerLineUp = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(Back);
        scoutResult.OnScoutResultItemClick = item =>
        {
            if (sellButton.IsOn) sellModeFooter.OnItemSelect(item);
            else best.SetCharacter(item.Model, IsNewcomer(item.Model));
        };
        Own(sellButton.Changes.Subscribe(on => (sellModeFooter.Object.Active, best.Object.Active) = (on, !on)));
        sellModeFooter.OnSellDone = () =>
        {
            sellButton.IsOn = false;
            if (Player.Character.GetCharacterById(best.Shown) == null) ShowBest();
        };
        Watch(() => scoutResult.RemainItems.Any(item => item.IsSelectable), some =>
        {
            sellButton.Interactable = some;
            if (!some) sellButton.IsOn = false;
        });
        Watch(() => Player.Character.CanGetCharacter(Player.User.User?.characterCapacity ?? 0), room => rosterFull.Active = !room);
        // Selling is offered only when the roster is full or when there are duplicates that may leave.
        Watch(() => rosterFull.Active || scoutResult.RemainItems.Any(item => item is { Model: Character { isNew: false }, IsSelectable: true }),
            there => sellButton.Object.Active = there);
        shareResultButton.Message = () => resultArgument!.isAssortmentOrder ? Localize.I.Get("SocialShare.SingleScout")
            : Localize.I.Format("SocialShare.MultiScout", resultArgument.characters.Count);
        scoutResult.OnScoutResultItemLongPress = item => CharacterDetailDialog.Open(new(item.Model));
        Watch(() => Player.User.User, _ => ShowRetry());
        // The player may also spend ties from this screen.
        Own(Player.Gacha.ConversionUpdateAsObservable().Subscribe(_ => ShowTies(resultArgument?.gacha?.GetConversion())));
    }

    public void Show(GachaResultScene.Argument argument)
    {
        resultArgument = argument;
        Object.Active = true;
        scoutResult.SetCharacters(Mixed([.. argument.characters, .. argument.materials]));
        foreach (var item in scoutResult.RemainItems) item.MarkNew(item.Model is Character { isNew: true });
        // Each note appears once instead of on every card.
        if (!argument.isTutorial) scoutResult.RemainItems.Where(item => IsUsefulCopy(item.Model)).MaxBy(item => item.Model.Rarity)?.MarkCopy();
        if (scoutResult.RemainItems.Where(item => item.Model is Character { isNew: true }).GroupBy(item => item.Model.CharacterProfileId)
            .Select(cards => cards.ToArray()).FirstOrDefault(cards => cards.Length > 1) is [var first, .., var twin])
            twin.MarkTwin(Character.CanCoexistWith((Character)first.Model, (Character)twin.Model));
        girls.Show(argument.characters);
        var star = ShowBest()!;
        sky.Fill = Fill.Parse($"rarity.{star.Rarity}.sky");
        ShowTies(argument.gacha?.GetConversion());
        ShowRetry();
        AudioManager.I.PlaySe(star.Rarity switch { >= RarityEnum.SSR => Sound.BestReveal, RarityEnum.SR => Sound.RareReveal, _ => Sound.Reveal });
        if (argument.isTutorial)
        {
            Introduce();
            return;
        }
        ClubNews.Joined(argument.characters);
        Run(strongerLineUp.Compare(argument.characters));
    }

    /// Moves some cards, so that none lies next to or below one with the same pose.
    static List<ICharacter> Mixed(List<ICharacter> cards)
    {
        const int Columns = 5;
        List<ICharacter> mixed = [];
        while (cards.Count > 0)
        {
            var left = mixed.Count % Columns == 0 ? null : mixed[^1];
            var above = mixed.ElementAtOrDefault(mixed.Count - Columns);
            // Frequent poses come first, or only they would remain.
            var next = cards.Where(card => PoseOf(card) is not { } pose || pose != PoseOf(left) && pose != PoseOf(above))
                .MaxBy(card => cards.Count(other => PoseOf(other) == PoseOf(card))) ?? cards[0];
            mixed.Add(next);
            cards.Remove(next);
        }
        return mixed;
    }

    static string? PoseOf(ICharacter? card) => card?.CharacterMaster is { } master ? Card.CardLook.Of(master).Girl?.Pose : null;

    /// A duplicate that improves the girl's best card. Other duplicates aren't marked.
    static bool IsUsefulCopy(ICharacter card) => card is Character { isNew: false } && SingleGachaResult.CardToMerge(card) != null
        && Player.Character.Characters.Exists(own => own.id != card.Id && CharacterLevelupExtensions.IsPossibleExcesses(card, own));

    /// Whether this draw has brought the girl's first card. Of several new cards of hers, only the best one counts.
    bool IsNewcomer(ICharacter girl)
    {
        var drawn = resultArgument!.characters;
        return drawn.Where(card => card.CharacterProfileId == girl.CharacterProfileId).MaxBy(card => card.Rarity) == girl
            && Player.Character.Characters.TrueForAll(own => own.CharacterProfileId != girl.CharacterProfileId || drawn.Exists(card => card.id == own.id));
    }

    /// Enlarges the best card that hasn't been sold, if any.
    Character? ShowBest()
    {
        var star = scoutResult.RemainItems.Select(item => item.Model).OfType<Character>()
            .OrderByDescending(girl => girl.Rarity).ThenByDescending(girl => girl.isNew)
            .ThenByDescending(girl => ScoutPromise.Of(girl).IsBetter).FirstOrDefault();
        best.Object.Active = star != null;
        if (star != null) best.SetCharacter(star, IsNewcomer(star));
        return star;
    }

    /// Shows the buttons. Call it when the player has stopped tapping.
    public void GoOn()
    {
        commands.Active = true;
        foreach (var button in commands.Children) button.Rect.Pop();
        var argument = resultArgument!;
        if (argument.isTutorial) LeadOn();
        if (argument.freebies.Count == 0) return;
        // The server has already added the cards; this only updates the game's data.
        NetworkManager.I.ConnectBackGround(new(new ItemsTask()));
        foreach (var bonus in argument.freebies)
        {
            if (bonus.giftableType == $"{GiftableType.Character}") PassingNote.Show(BroughtDarumas.WordsOf(bonus));
            else ScoutTies.Tell(Localize.I.Format("ScoutBonus", GiftItem.GetGiftName(bonus.giftableType, bonus.giftableId), bonus.amount,
                ItemDescription.Of(bonus.giftableType, bonus.giftableId).Use));
        }
    }

    void ShowTies(GachaConversion? ties)
    {
        exchangePointMenu.Active = ties != null;
        if (ties == null) return;
        exchangePointAmount.Value = ties.Progress;
        exchangeGauge.Value = ties.Share;
    }

    void ShowRetry()
    {
        if (resultArgument == null) return;
        ticketMenu.Show(resultArgument.gachaVariation);
        bool again = resultArgument is { isTutorial: false, gacha: not null, gachaVariation.IsDrawPossible: true };
        retryButton.Object.Active = again;
        if (again) retryButton.SetScout(resultArgument.gacha!, resultArgument.gachaVariation!);
    }

    public void Back()
    {
        if (resultArgument is { isAssortmentOrder: true }) AssortmentTopScene.ChangeScene();
        else if (Player.Gacha.FirstTen is { } ten) ScoutTopScene.ChangeScene(new(ten.id));
        // The guide in the club room has sent the player here.
        else if (!FromSecondDay.HasCome && resultArgument?.gachaVariation is { discountedResourceAmount: 0 }) MyPageScene.ChangeScene();
        // Also used when no free draw is left, so that a second press doesn't hit a button that costs gems.
        else ScoutTopScene.ChangeScene(new(resultArgument?.gacha?.id));
    }
}
