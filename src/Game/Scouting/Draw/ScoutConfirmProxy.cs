using R3;

namespace Quorvin.GUI;

/// The common path from a button to a draw: checks, a confirmation, the request, and the animation.
public static class ScoutConfirmProxy
{
    /// The scouting has ended or is used up: the list has to be loaded again.
    static readonly List<Reason> HandlingErrorCodes = [Reason.ScoutingEnded, Reason.NoDrawLeft];

    static readonly PerWorld<HashSet<int>> Warned = new(() => []);

    /// The warning appears once per visit for each scouting.
    public static void ResetScoutPointLimitWarningDialogShownList() => Warned.Value.Clear();

    public static void TryScoutConfirm(Gacha scout, GachaVariation variation)
    {
        if (scout.IsExpired()) ShowErrorDialog(Localize.I.Get("ScoutExpiredErrorMessage"));
        else if (!Player.Character.CanScoutCharacter(variation.packCount))
            CharacterCapacityWarningDialog.Open(SceneManager.I.CurrentScene is GachaResultScene ? new(SceneOption.None, SceneOption.ForceClearHistory) : null);
        else if (scout.noticeGuarantee && scout.GetConversion() is { } ties && ties.CanConversion() && Warned.Value.Add(scout.id))
            ShowConversionDialog(scout, variation, ties);
        else RequestScoutConfirm(scout, variation, agreed: false);
    }

    // The player has reached the limit of ties and has to spend some first.
    static void ShowConversionDialog(Gacha scout, GachaVariation variation, GachaConversion ties) => OkCancelDialog.OpenAsObservable(new()
    {
        title = ties.title,
        description = Localize.I.Format(ScoutTies.EndsSometime(ties) ? "ScoutPointLimitWarningDescription" : "ScoutPointLimitAlways", ties.title,
            ties.highestPoint, ties.EndAt),
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("ScoutPointLimitExchange")),
        cancelButton = OkCancelDialog.ButtonParameter.Cancel(Localize.I.Get("ScoutPointLimitDraw")),
    }).Subscribe(exchange =>
    {
        if (exchange) ScoutPointExchangeLineupDialog.Open(new ScoutPointExchangeLineupDialog.Argument(ties));
        else RequestScoutConfirm(scout, variation, agreed: true);
    });

    // Asks at most once, and only if the draw costs something. If the player chooses a girl, the question comes after that.
    static void RequestScoutConfirm(Gacha scout, GachaVariation variation, bool agreed)
    {
        GachaAnimation.ReadAhead();
        bool chooses = variation.IsDraftNormal || variation.IsDraftTicket;
        if (variation.discountedResourceAmount == 0 || variation.IsAffordable && (agreed || chooses)) Draw();
        else ScoutConfirmDialog.OpenAsObservable(new(scout, variation)).Where(yes => yes).Subscribe(_ => Draw());

        void Draw()
        {
            if (chooses) ChooseGirl(scout, variation);
            else RequestScout(scout, variation, 0);
        }
    }

    static void ChooseGirl(Gacha scout, GachaVariation variation)
    {
        var request = new GachasLineupTask(scout.id);
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () =>
            {
                var odds = request.GachaLineup!.variations.Find(way => way.id == variation.id)?.normal ?? new();
                ScoutCharacterSelectDialog.OpenAsObservable(odds.GetAllList().ConvertAll(card => card.CreateCharacter(1)))
                    .Subscribe(girl => { if (girl != null) ConfirmGirl(scout, variation, girl.CharacterMaster!); });
            },
        });
    }

    static void ConfirmGirl(Gacha scout, GachaVariation variation, Model.Master.Character card)
    {
        string name = card.GetCharacterProfile()?.FullName ?? "";
        string question = variation.IsDraftTicket
            ? Localize.I.Format("ConfirmUseSelectableTicketMessage", Master.ItemGachaTicket.Get(variation.resourceId)?.title ?? "", variation.resourceAmount,
                card.asKnownAs, name)
            : Localize.I.Format("SelectableScoutByStarAmountOfStar", variation.resourceAmount)
                + Localize.I.Format("SelectableScoutByStarCharacter", card.asKnownAs, name);
        OkCancelDialog.ShowYesNoDialog(scout.title, question).Where(yes => yes).Subscribe(_ => RequestScout(scout, variation, card.id));
    }

    static void RequestScout(Gacha scout, GachaVariation variation, int characterId)
    {
        var draw = new GachasVariationsTask(scout.id, variation, characterId);
        NetworkManager.I.Connect(new(draw, new CharacterMaterialsTask())
        {
            OnSuccess = () =>
            {
                Player.Gacha.UpdateVariation(scout.id, draw.Variation!);
                Player.Gacha.UpdateAndNotify(draw.Conversion);
                GachaResultScene.ChangeScene(new()
                {
                    gacha = Player.Gacha.GetScout(scout.id), gachaVariation = draw.Variation, characters = draw.Characters, materials = draw.Materials,
                    freebies = draw.Freebies,
                });
            },
            OnError = error =>
            {
                if (HandlingErrorCodes.Contains(error.Code)) ShowErrorDialog(error);
                else NetworkManager.ShowApiErrorDialog(error);
            },
        });
    }

    /// Shows the server's reason and loads the list again. After other failures the player has already seen a message, and returns to the title.
    public static void ShowErrorDialog(ErrorResponse error)
    {
        if (!error.Shown) ShowErrorDialog(error.errorMessage);
    }

    static void ShowErrorDialog(string message) => DialogUtil.ShowRefusal(Localize.I.Get("Error"), message, () => ScoutTopScene.ChangeScene());
}
