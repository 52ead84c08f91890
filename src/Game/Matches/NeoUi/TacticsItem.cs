namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// The card of an order, with its price and chance. Pointing at it shows a short description, a long press shows the details.
public sealed class TacticsItem : Component
{
    [Layout] readonly Image title = null!;
    [Layout] readonly Text name = null!, cost = null!, fullCost = null!, noteWords = null!, brief = null!;
    [Layout] readonly AimLine odds = null!;
    [Layout] readonly SceneObject tidalEffect = null!, note = null!, scouted = null!, reduced = null!;
    [Layout] readonly Shape price = null!;
    [Layout] readonly CharacterListItem newcomer = null!;

    public OrderOffer Offer { get; private set; } = null!;
    public Tactics Model => Offer.Order;

    /// The short description.
    public string Words => Offer.Coming?.PlayerCharacter?.ProfileMaster is { } girl
        ? Localize.I.Format(Offer.IsForPitcher ? "MatchTacticsComesForPitcher" : "MatchTacticsComes", girl.FullName,
            Model.EffectDescription) : Model.EffectDescription;

    public Action<Tactics>? OnSelect { get; set; }
    public Action<Tactics>? OnLongPress { get; set; }

    string Brief => Model.IsLeftToBench ? Offer.Saving
        : Offer.Coming?.PlayerCharacter?.ProfileMaster is { } girl ? ChangeTo(girl.lastName)
        : (Trade ?? Fails ?? Offer.Aside ?? Worn) is { } words ? words
        : Model is { IsWeakSpot: true, TimesSeen: 0 } ? Localize.I.Get("MatchOrderBriefWeakSpot")
        : Offer.Drawback is { } drawback ? drawback
        : Offer.LiftsInnings && NeoTideMeterDisplay.IsKnown ? Localize.I.Get("MatchOrderBriefMomentum")
        : Localize.I.Get($"MatchOrderBrief{(Model.IsSqueeze ? "Squeeze" : Model.IsForHome ? "Home" : Model.MasterTactic!.groupId)}");

    string? Fails => Offer.Fails is { } share ? Localize.I.Format("MatchOrderBriefFails", share) : null;
    string? Worn => Offer.IsWorn ? Localize.I.Get("MatchTacticsSeen") : null;

    /// For example "Big inning −4%".
    string? Trade => Offer.Trade is { Aim: var aim, Gain: var gain }
        ? $"{Localize.I.Get(aim.ShortKey)} <color={(gain < 0 ? "danger.text" : "ink.text")}>{AimChance.Signed(aim.IsRisk ? -gain : gain)}%</color>" : null;

    /// What else the player has to know if the description names a trade.
    string Besides => Trade == null ? "" : Fails ?? Worn ?? (Offer.IsFor(TacticGroup.Overpower) ? Localize.I.Get("MatchTacticsTires") : "");

    // The player who leaves is shown beside the cards if a batter or a pitcher is replaced.
    string ChangeTo(string coming) => Offer.LeavesTactic && (Model.ToHitter() || Model.ToPitcher()) ? Localize.I.Format("MatchOrderBriefChangeFirst", coming)
        : Offer.Leaving?.PlayerCharacter?.ProfileMaster is { } leaving
        ? Localize.I.Format("MatchOrderBriefChangeFor", leaving.lastName, coming) : Localize.I.Format("MatchOrderBriefChange", coming);

    // Only reasons that the ranks beside the cards confirm are convincing.
    bool IsSeenInRanks
    {
        get
        {
            var atBat = Context.LogicCore.CurrentInning().atBatInfo;
            StatusRank power = StatusRanks.Of((int)atBat.hitter.Power), contact = StatusRanks.Of((int)atBat.hitter.Meet),
                control = StatusRanks.Of((int)atBat.pitcher.Control);
            return Model.Reason switch
            {
                "Slugger" => power > contact,
                "ContactHitter" => power < contact,
                "Batter" => power >= StatusRank.C || contact >= StatusRank.C,
                "Power" => power >= StatusRank.C,
                "Control" => control >= StatusRank.C,
                "WildPitcher" => control < StatusRank.C,
                _ => true,
            };
        }
    }

    protected override void OnCreated()
    {
        var button = Get<Button>()!;
        button.OnOneClick(Select);
        button.OnLongPress(() =>
        {
            if (OnLongPress == null) return;
            AudioManager.I.PlaySe(Sound.Press);
            OnLongPress(Model);
        });
    }

    public void Set(OrderOffer offer)
    {
        Offer = offer;
        if (Model.IsLeftToBench) offer.NoteChance();
        newcomer.Object.Active = offer.Coming != null;
        if (offer.Coming != null) newcomer.SetCharacter(offer.Coming.PlayerCharacter, skinOn: true);
        if (Model.MasterTactic is { } master) (title.Picture, name.Value) = (IconAtlasManager.I.GetTacticsIcon(master.groupId), master.title);
        Refresh();
    }

    /// Uses the form that is chosen now.
    public void Refresh()
    {
        Get<Button>()!.OpenUnless(Model.EnoughCost ? null : "MatchTacticsShort", Model.Cost, Context.LogicCore.RemainCost);
        cost.Value = $"{Model.Cost}";
        price.Fill = Theme.Color(Model.EnoughCost ? "ink.navy" : "danger.fill");
        cost.Color = Theme.Color(Model.Tidal ? "ink.textAccentOnDark" : "white");
        reduced.Active = Model.Tidal || Model.Saved > 0;
        fullCost.Value = $"{(Model.Tidal ? Model.In(tidal: false).Cost : Model.Cost + Model.Saved)}";
        tidalEffect.Active = Model.Tidal;
        brief.Value = Brief;
        noteWords.Value = Offer.Note is not "" and var words ? words : Besides;
        note.Active = noteWords.Value != "";
        note.Get<Shape>()!.Fill = Theme.Color(Model.Tidal ? "accent.500" : "ink.navy");
        noteWords.Color = Theme.Color(Model.Tidal ? "ink.text" : "white");
        scouted.Active = Model.IsWeakSpot && !note.Active;
        odds.Object.Active = Offer.Brings != null;
        if (Offer.Brings is { } brings) odds.Set(brings.Main);
        Get<Hint>()!.Words = string.Join("\n", Details());
    }

    IEnumerable<string> Details()
    {
        yield return Words.ReplaceLineEndings(" ");
        if (Model.IsWeakSpot) yield return Localize.I.Get("MatchTacticsScoutedHint");
        else if (Model.TimesSeen > 0) yield return Localize.I.Get("MatchTacticsSeenHint");
        if (Model.Reason != "" && Offer.Gain > 0 && IsSeenInRanks) yield return Localize.I.Get($"MatchOrderReason{Model.Reason}");
        if (Offer.Brings is { } change)
        {
            yield return OrderOutlook.Change(change.Main.Aim.ChanceName, change.Main.Before, change.Main.After);
            if (change.Big is { } big) yield return OrderOutlook.Change(big.Aim.ChanceName, big.Before, big.After);
            if (change.Attempt is { } attempt) yield return $"{attempt.Name} {attempt.Chance}%";
        }
        if (Model.HasArt && Model.AvailableArtsCharacterIds.Select(Master.CharacterTacticArt.GetByCharacterId).FirstOrDefault() is { } art)
            yield return Localize.I.Format("MatchTacticsArtOf", art.title);
        if (Model is { Tidal: false, TidalGain: not 0 } && NeoTideMeterDisplay.IsKnown) yield return Localize.I.Format("MatchTacticsForce", Model.TidalGain);
    }

    public void Select() => OnSelect?.Invoke(Model);
}
