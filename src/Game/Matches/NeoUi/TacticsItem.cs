namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// One order with what it costs and how much it helps here. Pointing at it tells what it does, and a long press all about it.
public sealed class TacticsItem : Component
{
    [Layout] readonly Image title = null!;
    [Layout] readonly Text name = null!, cost = null!, subject = null!, before = null!, chance = null!, aside = null!;
    [Layout] readonly SceneObject costObject = null!, tidalEffect = null!, mask = null!, due = null!, best = null!, gold = null!, idle = null!, harm = null!;
    [Layout] readonly CharacterListItem newcomer = null!;
    [Layout] readonly SceneObject[] help = null!;
    [Layout] readonly SceneObject? selectObject;
    [Layout] readonly SceneObject? hitterTypeObject, pitcherTypeObject, runnerTypeObject, defenceTypeObject, otherTypeObject;

    // From what rise of the chance on there is a mark more, in percent.
    static readonly int[] RiseSteps = [1, 4, 8];

    OrderOutlook? brings;

    public Tactics? Model { get; private set; }

    /// Who is the first choice for a substitution.
    public PlayerBase? Coming { get; private set; }

    /// What the order does.
    public string Words => Model is not { EffectDescription: var brings } ? ""
        : Coming?.PlayerCharacter?.ProfileMaster is { } girl ? Localize.I.Format("MatchTacticsComes", girl.FullName, brings) : brings;

    public Action<Tactics>? OnSelect { get; set; }
    public Action<Tactics>? OnLongPress { get; set; }

    /// Can't be given in the form that all are shown in.
    public bool ForceMask { get; private set; }

    /// Now is the time for it.
    public bool IsDue
    {
        set
        {
            due.Active = value;
            if (value) Get<Hint>()!.Words = $"{Localize.I.Get("MatchTacticsBestMeans")}\n{Get<Hint>()!.Words}";
        }
    }

    /// The chance that all orders beside it share. Null where nobody can tell.
    public int? Chance => brings?.After;
    public bool IsGain => brings is { IsGain: true };

    /// Changes nothing here. A newcomer stays for more than this at-bat.
    bool IsIdle => Coming == null && brings?.Gain == 0;

    /// The key of what speaks against giving it, if anything does.
    public string? WhyNot => ForceMask ? "MatchTacticsNoTideGain" : Model is not { EnoughCost: true } ? "MatchBenchTooDear"
        : IsIdle && brings is { Aside: "" } ? "MatchTacticsIdleMeans" : null;

    /// The same, and what a single press should not give by accident.
    public string? Doubt => WhyNot ?? (IsIdle ? "MatchTacticsIdle" : null);

    Button Button => Get<Button>()!;

    /// Marks the order that helps most of those that can be paid, and the cheapest of several.
    /// <returns>Its place, or the first where none helps.</returns>
    public static int MarkBest(List<TacticsItem> cards)
    {
        var best = cards.Where(card => card is { IsGain: true, ForceMask: false, Model: { Substitution: false, EnoughCost: true } })
            .MaxBy(card => (card.Chance, -card.Model!.Cost));
        foreach (var card in cards) card.best.Active = card == best;
        return Math.Max(0, cards.FindIndex(card => card == best));
    }

    protected override void OnCreated()
    {
        Button.OnOneClick(Select);
        Button.OnLongPress(() =>
        {
            if (Model == null || OnLongPress == null) return;
            AudioManager.I.PlaySe(Sound.Press);
            OnLongPress(Model);
        });
    }

    public void Set(Tactics tactic)
    {
        Model = tactic;
        if (tactic.MasterTactic is { } master) (title.Picture, name.Value) = (IconAtlasManager.I.GetTacticsIcon(master.groupId), master.title);
        Coming = tactic.Substitution ? SubstitutionCandidates.ComingIn(tactic).FirstOrDefault() : null;
        newcomer.Object.Active = Coming != null;
        if (Coming != null) newcomer.SetCharacter(Coming.PlayerCharacter, skinOn: true);
        cost.Value = $"{tactic.Cost}";
        brings = OrderOutlook.Of(tactic, Coming);
        ShowChance();
        cost.Colour = Theme.Colour(tactic.EnoughCost ? "white" : "#808080");
        Button.Interactable = !ForceMask;
        mask.Active = ForceMask || !tactic.EnoughCost;
        costObject.Active = !ForceMask;
        tidalEffect.Active = tactic.Tidal;
        Get<Hint>()!.Words = string.Join("\n", WordsOn(tactic));
        hitterTypeObject?.Active = tactic.ToHitter();
        pitcherTypeObject?.Active = tactic.ToPitcher();
        runnerTypeObject?.Active = tactic.ToFirstRunner() || tactic.ToSecondRunner() || tactic.ToThirdRunner() || tactic.ToAllRunner();
        defenceTypeObject?.Active = tactic.ToDefence() || tactic.ToInfielder() || tactic.ToOutfielder() || tactic.ToCatcher();
        otherTypeObject?.Active = tactic.ToAll();
    }

    void ShowChance()
    {
        bool isGain = brings is { IsGain: true };
        subject.Value = brings == null ? "" : Localize.I.Get($"{OrderOutlook.Measure}Short");
        before.Value = brings is { } change && change.Before != change.After ? $"{change.Before}→" : "";
        before.Object.Active = before.Value != "";
        chance.Value = brings is { After: var after } ? $"{after}%" : "";
        bool isHarm = brings?.Gain < 0;
        aside.Value = Coming?.LastName ?? (brings is { Aside: not "" and var second } ? second : IsIdle ? Localize.I.Get("MatchTacticsIdle") : "");
        aside.Object.Active = aside.Value != "";
        idle.Active = IsIdle;
        harm.Active = isHarm;
        name.Colour = title.Colour = Theme.Colour(IsIdle ? "ink.textSoft" : "ink.text");
        gold.Active = isGain && Model is { HasArt: true };
        chance.Colour = Theme.Colour(isGain ? "success.text" : isHarm ? "danger.text" : "ink.textSoft");
        for (int i = 0; i < help.Length; i++) help[i].Active = brings?.Gain >= RiseSteps[i];
    }

    IEnumerable<string> WordsOn(Tactics tactic)
    {
        if (ForceMask) yield return Localize.I.Get("MatchTacticsNoTideGain");
        yield return Words.ReplaceLineEndings(" ");
        if (ForceMask) yield break; // there is nothing to weigh
        if (brings is { } change) yield return change.Words == "" ? change.Run : $"{change.Words} / {change.Run}";
        yield return string.Join(" / ", PriceAndGains(tactic));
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

    /// In its stronger form, if it has one that helps here.
    public void Tidal(bool on)
    {
        if (Model == null) return;
        Model.Tidal = on && OrderOutlook.IsBetterWithTide(Model);
        ForceMask = on && !Model.Tidal;
        Set(Model);
    }

    public void Select()
    {
        if (Model != null) OnSelect?.Invoke(Model);
    }

    public void SetSelected(bool on) => selectObject?.Active = on;
}
