using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.GUI;

/// Tells how much stronger the team would be with another line-up. Whoever has just joined plays nowhere until somebody lets her.
/// It proposes the least change that helps, the same everywhere. Where it is a button, a press makes it.
public sealed class StrongerLineUpTag : Component
{
    /// Of the team's strength. Less isn't worth a word, unless somebody has just grown for it.
    const double LeastGain = 0.008, LeastByGrown = 0.001;

    [Layout] readonly Text gain = null!;
    [Layout] readonly string words = "LineUpAutoGain";

    /// A press only shows it in the team's screen.
    [Layout] readonly bool confirms;

    /// After a press it offers to take that back, until it compares again.
    [Layout] readonly bool takesBack;
    [Layout] readonly Image? icon;

    /// Somebody would play out of her position for it.
    [Layout] readonly SceneObject? fit;

    /// What was found last, for the team as it was then. Home asks at every visit.
    static readonly PerWorld<(int Team, LineUpProposal? Proposal)> Known = new(() => default);

    LineUpProposal? proposal;
    LineUpDraft? before;

    /// The better line-up is saved, or the one before it again.
    public event Action? OnLinedUp;

    protected override void OnCreated() => Get<Button>()?.OnOneClick(() => SceneManager.I.CurrentScene!.Run(LineUp()));

    /// Steps that end with the tag where it belongs.
    /// <param name="newcomers">Given them, it tells only of a line-up that has a place for one of them.</param>
    public IEnumerator Compare(IReadOnlyCollection<Character>? newcomers = null)
    {
        yield return Look();
        if (Destroyed) yield break;
        var found = Known.Value.Proposal;
        Show(found != null && newcomers?.Any(girl => GetsPlace(girl, found)) != false ? found : null);
        if (found?.Substitution is { } way) gain.Value = way.Proposal(found.Gain);
    }

    /// For whoever has just been trained.
    public IEnumerator CompareWith(Character grown)
    {
        var work = Task.Run(() => Substitution.For(grown));
        yield return Wait.For(work);
        if (Destroyed) yield break;
        Show(WorthAWord(work.GetAwaiter().GetResult(), LeastByGrown));
        if (proposal?.Substitution?.IsForBench == true) gain.Value = Localize.I.Format("LineUpWithHerOnBench", proposal.Gain);
        else if (proposal?.Substitution?.Replaced is { } replaced && replaced.CharacterProfileId != grown.CharacterProfileId)
            gain.Value = Localize.I.Format("LineUpWithHerFor", proposal.Gain, replaced.ProfileMaster?.firstName);
    }

    void Show(LineUpProposal? found)
    {
        (proposal, before) = (found, null);
        if (takesBack) icon!.Picture = Picture.Find("ui/icons/level-up");
        Object.Active = found != null;
        gain.Value = Localize.I.Format(words, found?.Gain);
        fit?.Active = found?.Substitution is { } way && found.Cells.Exists(cell => (cell.id == way.Coming.id || cell.id == way.Moving?.id) && cell.IsLowered());
    }

    static bool GetsPlace(Character girl, LineUpProposal found) => found.Cells.Find(cell => cell.id == girl.id) is { } place
        && Player.Team.GetTeamCharacters().Find(cell => cell.id == girl.id) is var now && (now == null || place.IsStartingMember && !now.IsStartingMember);

    /// <param name="found">Gets the least change that brings nearly all that the best line-up would. Null when that isn't worth a word.</param>
    public static IEnumerator Find(Action<LineUpProposal?> found)
    {
        yield return Look();
        found(Known.Value.Proposal);
    }

    static IEnumerator Look()
    {
        int team = FingerprintOfTeam();
        if (Known.Value.Team == team) yield break;
        List<TeamCharacter> cells = [];
        yield return AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, result => cells = result);
        var found = WorthAWord(new(cells, Player.Team.StrengthOf(cells) - Player.Team.StrengthWith()), LeastGain);
        if (found is { } best)
        {
            var work = Task.Run(() => Substitution.InsteadOf(best));
            yield return Wait.For(work);
            found = WorthAWord(work.GetAwaiter().GetResult(), LeastByGrown);
        }
        Known.Value = (team, found);
    }

    static LineUpProposal? WorthAWord(LineUpProposal? found, double least) => found?.Gain > Player.Team.StrengthWith() * least ? found : null;

    /// Another one as soon as anybody comes, goes, moves or gets better.
    static int FingerprintOfTeam()
    {
        var hash = new HashCode();
        hash.Add(Player.Team.Data?.order?.CaptainId);
        foreach (var cell in Player.Team.GetTeamCharacters()) hash.Add((cell.id, cell.position, cell.battingOrder, cell.pitcherTurn));
        foreach (var girl in Player.Character.Characters) hash.Add((girl.id, girl.characterId, girl.Evaluation.EvaluationScoreRaw, girl.IsInPractice()));
        return hash.ToHashCode();
    }

    IEnumerator LineUp()
    {
        if (this.LineUpScreen is { } screen)
        {
            screen.Propose(proposal!);      // there the player confirms it herself
            yield break;
        }
        if (confirms)
        {
            SceneManager.I.CurrentScene!.Leave(() => OrderFormationScene.ChangeScene(new() { proposal = proposal }));
            yield break;
        }
        if (before != null)
        {
            yield return Save(before, () =>
            {
                PassingNote.Drop();
                End(null);
            });
            yield break;
        }
        var now = DraftOf(Player.Team.GetTeamCharacters(), Player.Team.Data!.order!.CaptainId);
        yield return LineUp(proposal!, () => End(takesBack ? now : null));
    }

    /// <param name="undo">What another press would save.</param>
    void End(LineUpDraft? undo)
    {
        if (Destroyed) return;
        before = undo;
        Object.Active = undo != null;
        fit?.Active = false;
        if (undo != null) (icon!.Picture, gain.Value) = (Picture.Find("ui/icons/back"), Localize.I.Get("ToastUndo"));
        OnLinedUp?.Invoke();
    }

    /// Lets somebody in at once, and says for whom. Where more changes, the player first sees it in the team's screen.
    /// <param name="done">It is saved.</param>
    public static IEnumerator LineUp(LineUpProposal proposal, Action done)
    {
        if (proposal.Substitution is not { } substitution)
        {
            SceneManager.I.CurrentScene!.Leave(() => SceneUtility.ChangeSceneByPath(OrderPlaces.Best));
            yield break;
        }
        int before = Player.Team.StrengthWith();
        yield return Save(DraftOf(proposal.Cells, MyOrder.ChooseCaptain(proposal.Cells, Player.Team.Data!.order!.CaptainId)), () =>
        {
            done();
            string gain = Localize.I.Format("LineUpStronger", Player.Team.StrengthWith() - before);
            PassingNote.Show($"{substitution.Words} {gain}\n{substitution.WordsOfStart(proposal.Cells)}".TrimEnd());
        });
    }

    static LineUpDraft DraftOf(List<TeamCharacter> cells, ulong captain)
    {
        var draft = new LineUpDraft();
        draft.SetEditingOrder(cells.Copies(), captain);
        return draft;
    }

    static IEnumerator Save(LineUpDraft draft, Action done)
    {
        bool saved = false;
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None))
            yield return RequestHelper.RequestSaveOrder(draft, success => saved = success);
        if (saved) done();
    }
}
