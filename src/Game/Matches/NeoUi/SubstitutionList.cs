namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// Asks who comes in, and for whom.
public sealed class SubstitutionList : Component, NeoMatchUiGadget, IFrontPanel
{
    [Layout] readonly SubstitutionMemberItem[] substitutionTargetMembers = null!, substitutionFormerMembers = null!;
    [Layout] readonly SubstitutionCharacterDisplay substitutionTargetCharacter = null!, substitutionFormerCharacter = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!, switchViewButton = null!;
    [Layout] readonly SceneObject advice = null!;
    [Layout] readonly Text adviceText = null!, cancelText = null!, boost = null!, outlook = null!, farewell = null!, field = null!,
        stake = null!, stakeNow = null!;

    // Up to this many cards have room between them.
    const int Few = 5;
    const float NarrowGap = 4, WideGap = 44, FieldGap = 8;

    Tactics order = null!;
    SubstitutionWords? words;       // null until both players are selected

    /// Called with the player who comes in and the one who leaves.
    public Action<PlayerBase, PlayerBase>? DoSubstitution { get; private set; }
    public PlayerBase? SelectedTargetCharacter { get; private set; }
    public PlayerBase? SelectedFormerCharacter { get; private set; }

    protected override void OnCreated()
    {
        foreach (var slot in substitutionTargetMembers) slot.OnSelect = player =>
        {
            Select(player, SelectedFormerCharacter);
            if (advice.Active) Explain();
        };
        foreach (var slot in substitutionFormerMembers) slot.OnSelect = player => Select(SelectedTargetCharacter, player);
        submitButton.OnOneClick(Submit);
        cancelButton.OnOneClick(Cancel);
        switchViewButton.OnOneClick(() =>
        {
            substitutionTargetCharacter.SwitchView();
            substitutionFormerCharacter.SwitchView();
        });
    }

    /// Selects the first candidate at once, and the player who leaves if that is clear.
    /// <param name="wanted">The candidate whom the user has already picked. She is selected instead of the first.</param>
    public void Show(Tactics substitution, List<PlayerBase> targetCharacters, List<PlayerBase> formerCharacters,
        Action<PlayerBase, PlayerBase> callBack, ulong? wanted = null)
    {
        Object.Active = true;
        advice.Active = false;
        cancelButton.Object.Active = true;
        cancelText.Key = "Cancel";
        switchViewButton.Object.Active = !substitution.ToPitcher();     // only pitchers can be chosen, so their other positions don't matter
        order = substitution;
        DoSubstitution = callBack;
        substitutionTargetCharacter.SetEmptyMessage(targetCharacters.Count > 0);
        substitutionFormerCharacter.SetEmptyMessage(formerCharacters.Count > 0);
        Fill(substitutionTargetMembers, targetCharacters);
        Fill(substitutionFormerMembers, formerCharacters);
        (SelectedTargetCharacter, SelectedFormerCharacter) = (null, null);
        substitutionTargetCharacter.SetEmpty(true);
        substitutionFormerCharacter.SetEmpty(true);
        var coming = targetCharacters.Find(player => player.memberId == wanted) ?? targetCharacters.FirstOrDefault();
        Select(coming, SubstitutionCandidates.FirstToLeave(substitution, coming, formerCharacters));
    }

    /// Shows the chance of this inning with each candidate and with the current player.
    void ShowChances(PlayerBase? former)
    {
        var now = new AtBatOutlook();
        foreach (var slot in substitutionTargetMembers) slot.ShowChance(slot.CharacterModel is { } next ? now.Of(order, next, former)?.Main.After : null);
        foreach (var slot in substitutionFormerMembers) slot.ShowChance(slot.CharacterModel == former ? now.Main.Before : null);
    }

    /// Adds advice if only one player can leave: a tired pitcher, or one whom a pinch hitter has replaced. It has to agree with
    /// the chance below, which only covers this inning.
    public void Advise()
    {
        if (SelectedFormerCharacter == null || SelectedTargetCharacter == null) return;
        advice.Active = true;
        cancelText.Key = "MatchTacticsKeepPitcher";
        Explain();
    }

    void Explain()
    {
        cancelButton.Object.Active = words!.MayStay;
        adviceText.Value = words.Advice;
        Recommend(substitution: words.IsBetter || !words.MayStay, cancel: words.IsToStay);
    }

    void Recommend(bool substitution, bool cancel)
    {
        submitButton.Get<ButtonFace>()!.Kind = substitution ? "primary" : "secondary";
        cancelButton.Get<ButtonFace>()!.Kind = cancel ? "primary" : "secondary";
    }

    static void Fill(SubstitutionMemberItem[] slots, List<PlayerBase> players)
    {
        for (int i = 0; i < slots.Length; i++) slots[i].SetCharacter(players.ElementAtOrDefault(i));
        slots[0].Object.Parent!.Get<Row>()!.Gap = players.Count <= Few ? WideGap : NarrowGap;
    }

    void Select(PlayerBase? target, PlayerBase? former)
    {
        if (target != null && target != SelectedTargetCharacter) substitutionTargetCharacter.ShowCharacter(target);
        if (former != null && former != SelectedFormerCharacter) substitutionFormerCharacter.ShowCharacter(former);
        if (former == null || former != SelectedFormerCharacter) ShowChances(former);
        (SelectedTargetCharacter, SelectedFormerCharacter) = (target, former);
        bool isWeak = order.ToPitcher() && target?.LuaModel?.IsWeakInHerJob == true;     // explains why her chance is low
        (boost.Value, boost.Color) =
            (isWeak ? Localize.I.Get("MatchTacticsWeakInRelief") : order.EffectDescription, Theme.Color(isWeak ? "warning.text" : "success.text"));
        words = target != null && former != null ? new(order, target, former) : null;
        submitButton.Interactable = words != null;
        outlook.Value = words?.Effect ?? "";
        stake.Value = words is { TellsChance: true } ? "" : new AtBatOutlook().Main.Aim.ChanceName;       // the effect already names it
        stakeNow.Value = former == null ? "" : stake.Value;
        farewell.Value = words?.Farewell ?? "";
        field.Value = words?.NextField ?? "";
        substitutionTargetCharacter.LeaveRoom(field.Value == "" ? 0 : Math.Min(field.Measure(Axis.Y).Preferred, field.Rect.Height) + FieldGap);
        foreach (var slot in substitutionTargetMembers.Concat(substitutionFormerMembers)) slot.ShowSelection(target, former);
        if (!advice.Active) Recommend(substitution: words is { IsBetter: true }, cancel: false);
    }

    void Submit()
    {
        var (target, former, substitute) = (SelectedTargetCharacter!, SelectedFormerCharacter!, DoSubstitution!);
        Close();
        substitute(target, former);
        if (advice.Active && !OrderMenu.ForPlay().HasChoice) Speed.Play();
    }

    // If there is advice, the match may have stopped only for this.
    void Cancel()
    {
        Close();
        if (!advice.Active) return;
        Context.GameData!.stopSetting.Pitchers.Keep();
        if (OrderMenu.ForPlay().HasChoice) NeoMatchGadgetController.Reload(ReloadType.All);
        else Speed.Play();
    }

    public void Close() => Object.Active = false;

    /// The at-bat for which it was opened is over.
    public void OnPlay() => Close();
    public void OnDramaMode(bool on) => Close();
}
