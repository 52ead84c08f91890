namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;
using Tactics = Quorvin.Match.Data.Tactics;

/// The duel: batter and pitcher face each other, and the player decides. All values come from the scripts; only orders change the
/// match.
public sealed partial class AtBatView : Component
{
    const string Skill = "Skill", Tactic = "Tactic";

    [Layout] readonly AtBatDramaFooter footer = null!;
    [Layout] readonly DuelScore duelScore = null!;
    [Layout] readonly Text goal = null!;
    [Layout] readonly Shape goalPlate = null!;
    [Layout] readonly StatusDisplay playerStatusDisplay = null!, opponentStatusDisplay = null!;
    [Layout] readonly StageCharacter hitterCharacter = null!, pitcherCharacter = null!;
    [Layout] readonly SkillStatusEffectGroup skillStatusBuffEffectGroup = null!, skillStatusDeBuffEffectGroup = null!;
    [Layout] readonly SubstitutionList substitutionList = null!;
    [Layout] readonly Stands park = null!;
    [Layout] readonly Rect faceOff = null!;
    [Layout] readonly SceneObject trajectory = null!;
    [Layout] readonly float[] trajectoryAngles = null!; // one for each trajectory
    [Layout] readonly SceneObject raycastBlocker = null!;

    [Layout] readonly SceneObject stageRoot = null!, wildViewRoot = null!;
    [Layout] readonly Button wildViewButton = null!, configButton = null!, wildViewConfigButton = null!;
    [Layout] readonly FocusViewButton focusViewButton = null!;
    [Layout] readonly StopSettingInGame stopSettingInGame = null!;
    [Layout] readonly CharacterDisplay playerCharacterDisplay = null!, opponentCharacterDisplay = null!;
    [Layout] readonly OrderListDisplay playerOrderDisplay = null!, opponentOrderDisplay = null!;

    Animator Animator => Get<Animator>()!;

    const float WelcomeTime = 1; // while this lasts, the effects of the new player's skills count up

    const float Glance = 0.5f;

    // The part of the opening after which both have come in.
    const float AreThere = 0.56f;

    bool hasChosen;

    /// Called when the player switches to the view of the whole field, or back.
    public Action<bool>? OnWildView { get; set; }

    public AtBatDramaFooter Footer => footer;

    /// The very first duel only takes an order, so all other buttons are hidden.
    public static bool IsLesson => Sequence.IsTutorial;

    static IUsableAtBat Now => Context.AtBat;
    static bool IsPlayerTurn => Now.IsPlayerTurn;
    static PlayerBase Own => IsPlayerTurn ? Now.Batter : Now.Pitcher;
    static PlayerBase Opponent => IsPlayerTurn ? Now.Pitcher : Now.Batter;

    // The scripts get these orders with the pitch, but the chances shown before must include them.
    static IEnumerable<Tactics> Given => Context.LogicCore.CurrentTacticDic.Values;
    static bool Bunts => Given.Any(tactic => tactic.SacrificeBuntSuccessGrid());

    protected override void OnCreated()
    {
        footer.OnPoint = card =>
        {
            if (!raycastBlocker.Active) Preview(card);
        };
        footer.OnUse = tactic =>
        {
            if (raycastBlocker.Active) return;
            if (tactic.Substitution) OpenSubstitution(tactic);
            else if (tactic.EnoughCost) Run(Use(tactic));
        };
        footer.OnNext = () =>
        {
            if (raycastBlocker.Active) return;
            Preview(null);
            hasChosen = true;
        };
        wildViewButton.OnOneClick(() => AskForWildView(true));
        focusViewButton.OnClose = () => AskForWildView(false);
        configButton.OnOneClick(stopSettingInGame.Show);
        wildViewConfigButton.OnOneClick(stopSettingInGame.Show);
        Watch(() => (OrderListDisplay.SelectedCharacter(ViewMode.Player), OrderListDisplay.SelectedCharacter(ViewMode.Opponent)), _ =>
        {
            if (wildViewRoot.ActiveInTree) ReloadCards();
        });
        BlockRaycast(false);
    }

    /// Prepares the next batter and pitcher.
    /// <param name="popUps">Skills that are still to be shown, and don't count yet.</param>
    public void SetUp(PopUpSkills? popUps)
    {
        if (wildViewRoot.Active) SetActiveWildView(false);
        Object.Active = false; // restarts all poses
        Object.Active = true;
        AtBatFromSimulator.ClearCache(keepBefore: true);
        var data = Context.Sequence!.Data;
        duelScore.Set(new(new(Now.InningNumber, Now.TopFlag), Now.AfterGameSituation, data.Count.Balls, data.Count.Strikes));
        goal.Key = new AtBatOutlook().Main.Aim.CallKey;
        goalPlate.Object.Active = true;
        footer.Clear();
        foreach (var button in new[] { configButton, wildViewButton }) button.Object.Active = !IsLesson;
        ShowFigures();
        trajectory.Active = false;
        ShowPresent(popUps?.notPopUpSkills);
    }

    void ShowFigures()
    {
        hitterCharacter.Bunt(Bunts);
        hitterCharacter.Set(Now.Batter.PlayerCharacter, IsPlayerTurn, Ease.Now.OfBatter);
        pitcherCharacter.Set(Now.Pitcher.PlayerCharacter, !IsPlayerTurn, Ease.Now.OfPitcher);
        var count = Context.Sequence!.Data.Count;
        if (IsLastStrike(count.Strikes)) hitterCharacter.Await(isCornered: true);
        if (IsLastBall(count.Balls)) pitcherCharacter.Await(isCornered: true);
    }

    static bool IsLastStrike(int strikes) => strikes == MatchCommon.StrikeCountMax - 1;
    static bool IsLastBall(int balls) => balls == MatchCommon.BallCountMax - 1;

    /// Sets from where both are seen in the next duel.
    /// <param name="isTurned">Whether the batter stands on the left.</param>
    public void Frame(bool isTurned, bool isClose)
    {
        foreach (var girl in new[] { hitterCharacter, pitcherCharacter }) girl.Frame(isTurned, isClose);
        if (faceOff.Scale.X < 0 == isTurned) return;
        faceOff.Scale *= new Vector2(-1, 1);
        foreach (var part in new[] { playerStatusDisplay.Object, opponentStatusDisplay.Object, skillStatusBuffEffectGroup.Object,
            skillStatusDeBuffEffectGroup.Object })
            foreach (var place in new[] { part, part.Find("skillDetailView"), part.Find("arrow") }) place?.Rect.ChangeSides();
    }

    /// Has workers draw the next batter and the pitcher.
    public void Prepare(ICharacter? hitter, ICharacter? pitcher, bool isPlayerTurn)
    {
        park.Show();
        hitterCharacter.Prepare(hitter, isPlayerTurn, Ease.Now.OfBatter);
        pitcherCharacter.Prepare(pitcher, !isPlayerTurn, Ease.Now.OfPitcher);
    }

    /// The window keeps its last picture until both are drawn.
    public IEnumerator AwaitFigures()
    {
        Animator.Speed = 0;
        yield return StillPicture.Until(() => [hitterCharacter.WaitIsDrawn, pitcherCharacter.WaitIsDrawn]);
        Animator.Speed = 1;
        _ = FiguresOfPitch;     // drawn while the player chooses
    }

    Task FiguresOfPitch => Task.WhenAll(hitterCharacter.PitchIsDrawn, pitcherCharacter.PitchIsDrawn);

    /// Called when the duel is over.
    public void Leave()
    {
        Object.Active = false;
        hitterCharacter.Leave();
        pitcherCharacter.Leave();
    }

    void ShowPresent(List<AffectedSkillInformation>? affected = null)
    {
        playerStatusDisplay.Set(Own, Statuses.Of(Own.LuaModel!, affected));
        opponentStatusDisplay.Set(Opponent, Statuses.Of(Opponent.LuaModel!));
    }

    /// Brings in both girls and hides everything else.
    /// <param name="wereSeen">The scene before has already shown both, so they are there at once.</param>
    public IWait Enter(bool wereSeen = false)
    {
        BlockRaycast(true);
        if (wereSeen) Animator.Play(Skill, AreThere);
        return LayoutWait.For(Animator, Skill, share: 1);
    }

    /// Shows the skills of the player's girl one after the other.
    public IEnumerator SkillInvoke(PopUpSkills? popUps)
    {
        var applied = popUps?.notPopUpSkills ?? [];
        foreach (var (skills, isBuff) in popUps?.Steps() ?? [])
        {
            List<AffectedSkillInformation> before = applied, after = applied = [.. applied, .. skills.Select(skill => skill.Effect)];
            var group = isBuff ? skillStatusBuffEffectGroup : skillStatusDeBuffEffectGroup;
            float duration = group.CalculateAnimationTime(skills.Count);
            IWait[] parts =
            [
                Run(group.ShowEffectAnimationSequence(skills)),
                Run(StatusRollUpSequence(Statuses.Of(Own.LuaModel!, before), Statuses.Of(Own.LuaModel!, after), duration)),
            ];
            foreach (var part in parts) yield return part;
        }
        Animator.SetTrigger(Tactic);
        yield return LayoutWait.For(Animator, Tactic);
    }

    IEnumerator StatusRollUpSequence(Statuses from, Statuses to, float duration)
    {
        for (float time = 0; time < duration; time += World.Delta)
        {
            playerStatusDisplay.SetStatusOnly(Statuses.Between(from, to, time / duration));
            yield return null;
        }
        playerStatusDisplay.SetStatusOnly(to);
    }

    /// Ends when the player has given her last order for this at-bat, or goes on without one. Then presses are ignored until the
    /// next choice.
    public IEnumerator Choose()
    {
        hasChosen = false;
        footer.Open();
        if (footer.HasItems)
        {
            BlockRaycast(false);
            while (!hasChosen && Object.ActiveInTree) yield return null;
            if (!this.Alive()) yield break;
            BlockRaycast(true);
            substitutionList.Close();
            if (stopSettingInGame.IsShown) stopSettingInGame.Close();
        }
        else yield return Wait.Seconds(Glance);
        PutCardsAway();
    }

    // The chosen card stays until the ball is hit.
    void PutCardsAway()
    {
        if (!Animator.Is(Fate)) Animator.SetTrigger(Fate);
        goalPlate.Object.Active = false;
        footer.KeepChosen();
    }

    public void BlockRaycast(bool on) => raycastBlocker.Active = on;

    /// Shows how the batter would stand with the order under the pointer. This doesn't affect the match.
    void Preview(TacticsItem? card) => hitterCharacter.Bunt(Bunts || card?.Model.SacrificeBuntSuccessGrid() == true);

    /// Presses are ignored meanwhile.
    IEnumerator Use(Tactics tactic)
    {
        BlockRaycast(true);
        PutCardsAway();     // the scene for the order doesn't end with the cards
        try
        {
            yield return MatchGuard.Run(Context.Sequence!.Dugout.GiveInDuel(tactic));
            MatchFocusSetting.TacticUseCountInFocus++;
            NeoMatchGadgetController.Reload(ReloadType.All);
            hitterCharacter.Bunt(Bunts);
            hasChosen = true;
        }
        finally { BlockRaycast(hasChosen); }
    }

    void OpenSubstitution(Tactics tactic)
    {
        substitutionList.Show(tactic, SubstitutionCandidates.ComingIn(tactic),
            SubstitutionCandidates.Leaving(tactic, Context.LogicCore.CurrentInning()), (target, former) =>
        {
            Context.Sequence!.Dugout.Substitute(tactic, target, former);
            MatchFocusSetting.TacticUseCountInFocus++;
            ShowFigures();
            Renew();
            if (Own.memberId == target.memberId) Run(StatusRollUpSequence(Statuses.OwnOf(Own.LuaModel!), Statuses.Of(Own.LuaModel!), WelcomeTime));
        });
    }

    // The player can still give more orders.
    void Renew()
    {
        NeoMatchGadgetController.Reload(ReloadType.All);
        ShowPresent();
        footer.Refresh();
    }

    void AskForWildView(bool on)
    {
        if (!raycastBlocker.Active) OnWildView?.Invoke(on);
    }

    public void SetActiveWildView(bool active)
    {
        (stageRoot.Active, wildViewRoot.Active) = (!active, active);
        playerOrderDisplay.OnWildView(active);
        opponentOrderDisplay.OnWildView(active);
        foreach (var part in wildViewRoot.AllInChildren<ActiveSwitchAttachment>(inactive: true)) part.OnWildView(active);
        foreach (var tide in NeoMatchGadgetController.Get<NeoTideMeterDisplay>()) tide.OnWildView(active);
        if (active) ReloadCards();
    }

    void ReloadCards()
    {
        playerCharacterDisplay.Reload();
        opponentCharacterDisplay.Reload();
    }

    /// Call this before anything that happens ahead of the pitch: the chance on the card will no longer be true.
    public void EndChoice() => footer.Clear();
}
