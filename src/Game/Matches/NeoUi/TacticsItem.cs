namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// One order with its price and how likely it makes all go well. Pointing at it tells what it does, and a long press all about it.
public sealed class TacticsItem : Component
{
    const int MostWithAll = 3; // beside more cards this one is too narrow for two figures and words
    const float EndOfFigures = -105, EndWithoutWords = -135;

    [Layout] readonly Image title = null!;
    [Layout] readonly Text name = null!, cost = null!, noteWords = null!, brief = null!;
    [Layout] readonly AimLine[] aims = null!;
    [Layout] readonly Rect figures = null!;
    [Layout] readonly SceneObject tidalEffect = null!, allIn = null!, note = null!, scouted = null!, selectObject = null!;
    [Layout] readonly CharacterListItem newcomer = null!;

    OrderMenu menu = null!;

    public OrderOffer Offer { get; private set; } = null!;
    public Tactics Model => Offer.Order;

    /// What the order does.
    public string Words => Offer.Coming?.PlayerCharacter?.ProfileMaster is { } girl
        ? Localize.I.Format("MatchTacticsComes", girl.FullName, Model.EffectDescription) : Model.EffectDescription;

    public Action<Tactics>? OnSelect { get; set; }
    public Action<Tactics>? OnLongPress { get; set; }

    string Brief => Offer.Coming?.PlayerCharacter?.ProfileMaster is { } girl ? Localize.I.Format("MatchOrderBriefChange", girl.firstName)
        : Model.Reason != "" && Offer.Gain > 0 ? Localize.I.Get($"MatchOrderReason{Model.Reason}")
        : Localize.I.Format($"MatchOrderBrief{(Model.IsSqueeze ? "Squeeze" : Model.MasterTactic!.groupId)}", Offer.Brings?.Attempt);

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

    public void Set(OrderOffer offer, OrderMenu menu)
    {
        (Offer, this.menu) = (offer, menu);
        newcomer.Object.Active = offer.Coming != null;
        if (offer.Coming != null) newcomer.SetCharacter(offer.Coming.PlayerCharacter, skinOn: true);
        if (Model.MasterTactic is { } master) (title.Picture, name.Value) = (IconAtlasManager.I.GetTacticsIcon(master.groupId), master.title);
        Refresh();
    }

    /// In the form that is chosen now.
    public void Refresh()
    {
        cost.Value = $"{(Model.IsShort ? Model.Price : Model.Cost)}";
        cost.Colour = Theme.Colour(Model.IsAllIn ? "ink.textAccentOnDark" : Model.IsShort ? "team.opponentSoft" : "white");
        tidalEffect.Active = Model.Tidal;
        allIn.Active = Model is { IsAllIn: true, Tidal: false };
        noteWords.Value = Offer.Note;
        note.Active = noteWords.Value != "";
        scouted.Active = Model.IsScouted && !note.Active && Offer.Brings?.Main.Gain > 0; // nobody follows a note that changes nothing
        AimChance[] told = [.. menu.Telling(Offer)];
        aims.Fill(told, (line, aim) => line.Set(aim));
        bool hasWords = told.Length < 2 || menu.Offers.Length <= MostWithAll;
        brief.Value = hasWords ? Brief : "";
        figures.OffsetMin = figures.OffsetMin with { Y = hasWords ? EndOfFigures : EndWithoutWords };
        Get<Hint>()!.Words = string.Join("\n", Details());
    }

    IEnumerable<string> Details()
    {
        yield return Words.ReplaceLineEndings(" ");
        if (Model.IsScouted) yield return Localize.I.Get("MatchTacticsScoutedHint");
        if (Model.IsShort) yield return Localize.I.Get("MatchTacticsShort");
        if (Model.IsAllIn) yield return Localize.I.Get("MatchTacticsAllIn");
        if (Offer.Brings is { } change)
        {
            yield return change.Changes;
            if (change.Words != "") yield return change.Words;
        }
        if (Model.HasArt && Model.AvailableArtsCharacterIds.Select(Master.CharacterTacticArt.GetByCharacterId).FirstOrDefault() is { } art)
            yield return Localize.I.Format("MatchTacticsArtOf", art.title);
        if (Model is { Tidal: false, TidalGain: not 0 } && Sequence.MatchTutorial.KnowsMomentum) yield return Localize.I.Format("MatchTacticsForce", Model.TidalGain);
    }

    public void Select() => OnSelect?.Invoke(Model);

    public void SetSelected(bool on) => selectObject.Active = on;
}
