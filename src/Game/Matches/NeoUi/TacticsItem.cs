namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// One order with what it costs and what it brings here. Pointing at it tells what it does, and a long press all about it.
public sealed class TacticsItem : Component
{
    [Layout] readonly Image title = null!;
    [Layout] readonly Text name = null!, cost = null!, attempt = null!;
    [Layout] readonly AimLine[] aims = null!;
    [Layout] readonly SceneObject costObject = null!, tidalEffect = null!, mask = null!, gold = null!, idle = null!;
    [Layout] readonly CharacterListItem newcomer = null!;
    [Layout] readonly SceneObject? selectObject;
    [Layout] readonly SceneObject? hitterTypeObject, pitcherTypeObject, runnerTypeObject, defenceTypeObject, otherTypeObject;

    OrderMenu menu = null!;

    public OrderOffer Offer { get; private set; } = null!;
    public Tactics Model => Offer.Order;

    /// What the order does.
    public string Words => Offer.Coming?.PlayerCharacter?.ProfileMaster is { } girl
        ? Localize.I.Format("MatchTacticsComes", girl.FullName, Model.EffectDescription) : Model.EffectDescription;

    public Action<Tactics>? OnSelect { get; set; }
    public Action<Tactics>? OnLongPress { get; set; }

    /// The key of what speaks against giving it, if anything does.
    public string? WhyNot => Offer.IsLeftOut ? "MatchTacticsNoTideGain" : !Model.EnoughCost ? "MatchBenchTooDear"
        : Offer is { IsIdle: true, Brings.Attempt: null } ? "MatchTacticsIdleMeans" : null;

    /// The same, and what a single press should not give by accident.
    public string? Doubt => WhyNot ?? (Offer.IsIdle ? "MatchTacticsIdle" : null);

    Button Button => Get<Button>()!;

    protected override void OnCreated()
    {
        Button.OnOneClick(Select);
        Button.OnLongPress(() =>
        {
            if (OnLongPress == null) return;
            AudioManager.I.PlaySe(Sound.Press);
            OnLongPress(Model);
        });
    }

    /// <param name="menu">In which it is compared with the others.</param>
    public void Set(OrderOffer offer, OrderMenu menu)
    {
        (Offer, this.menu) = (offer, menu);
        newcomer.Object.Active = offer.Coming != null;
        if (offer.Coming != null) newcomer.SetCharacter(offer.Coming.PlayerCharacter, skinOn: true);
        hitterTypeObject?.Active = Model.ToHitter();
        pitcherTypeObject?.Active = Model.ToPitcher();
        runnerTypeObject?.Active = Model.ToFirstRunner() || Model.ToSecondRunner() || Model.ToThirdRunner() || Model.ToAllRunner();
        defenceTypeObject?.Active = Model.ToDefence() || Model.ToInfielder() || Model.ToOutfielder() || Model.ToCatcher();
        otherTypeObject?.Active = Model.ToAll();
        Refresh();
    }

    /// In the form that is chosen now.
    public void Refresh()
    {
        if (Model.MasterTactic is { } master) (title.Picture, name.Value) = (IconAtlasManager.I.GetTacticsIcon(master.groupId), master.title);
        cost.Value = $"{Model.Cost}";
        cost.Colour = Theme.Colour(Model.EnoughCost ? "white" : "#808080");
        name.Colour = title.Colour = Theme.Colour(Offer.IsIdle ? "ink.textSoft" : "ink.text");
        idle.Active = Offer.IsIdle;
        gold.Active = Offer.IsGain && Model.HasArt;
        Button.Interactable = !Offer.IsLeftOut;
        mask.Active = !Offer.CanBeGiven;
        costObject.Active = !Offer.IsLeftOut;
        tidalEffect.Active = Model.Tidal;
        attempt.Value = Offer.Brings?.Attempt is { } chance ? $"{chance}%" : "";
        for (int i = 0; i < aims.Length; i++)
        {
            bool isThere = Offer.Brings?.Aims.Length > i;
            aims[i].Object.Active = isThere;
            if (isThere) aims[i].Set(Offer.Brings!.Aims[i], menu.IsBest(Offer, i));
        }
        Get<Hint>()!.Words = string.Join("\n", WordsOn(Model));
    }

    IEnumerable<string> WordsOn(Tactics tactic)
    {
        if (Offer.IsLeftOut) yield return Localize.I.Get("MatchTacticsNoTideGain");
        yield return Words.ReplaceLineEndings(" ");
        if (Offer.IsLeftOut) yield break; // there is nothing to weigh
        if (Offer.Brings is { } change) yield return change.Words == "" ? change.Changes : $"{change.Words} / {change.Changes}";
        else yield return string.Join(" / ", PriceAndGains(tactic));
    }

    static IEnumerable<string> PriceAndGains(Tactics tactic)
    {
        yield return $"{Localize.I.Get("MatchBenchEnergy")} {tactic.Cost}";
        if (tactic.HasArt && tactic.AvailableArtsCharacterIds.Select(Master.CharacterTacticArt.GetByCharacterId).FirstOrDefault() is { } art)
            yield return Localize.I.Format("MatchTacticsArtOf", art.title);
        if (!tactic.Tidal && tactic.TidalGain != 0) yield return Localize.I.Format("MatchTacticsForce", GainOf(tactic));
    }

    /// In the points of the meter.
    static int GainOf(Tactics tactic)
    {
        var tides = Context.Sequence!.Data.CurrentTide;
        int own = tides[0].CurrentTide(), rival = tides[1].CurrentTide(), raised = own + tactic.TidalGain;
        return Math.Max(1, (int)MathF.Round(100f * raised / (raised + rival) - 100f * own / (own + rival)));
    }

    public void Select() => OnSelect?.Invoke(Model);

    public void SetSelected(bool on) => selectObject?.Active = on;
}
