using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.GUI;

/// Tells how much stronger the team would be with the line-up that the game puts together. Who has just joined plays nowhere
/// until somebody lets her. Where it is a button, a press puts that line-up in.
public sealed class StrongerLineUpTag : Component
{
    /// Of the team's strength. Less isn't worth a word, unless somebody has just grown for it.
    const double LeastGain = 0.01, LeastByGrown = 0.002;

    [Layout] readonly Text gain = null!;
    [Layout] readonly string words = "LineUpAutoGain";

    /// What was found last, for the team as it was then. Home asks at every visit.
    static readonly PerWorld<(int Team, List<TeamCharacter> Best)> Known = new(() => (0, []));

    List<TeamCharacter> best = [];

    /// The better line-up is saved.
    public event Action? OnLinedUp;

    protected override void OnCreated() => Get<Button>()?.OnOneClick(() => SceneManager.I.CurrentScene!.Run(LineUp()));

    /// Steps that end with the tag where it belongs.
    /// <param name="newcomers">Given them, it tells only of a line-up that has a place for one of them.</param>
    public IEnumerator Compare(IReadOnlyCollection<Character>? newcomers = null) => Compare(newcomers, LeastGain);

    /// For whoever has just been trained.
    public IEnumerator CompareWith(Character grown) => Compare([grown], LeastByGrown);

    IEnumerator Compare(IReadOnlyCollection<Character>? newcomers, double least)
    {
        int more = 0;
        yield return FindBetter((cells, gain) => (best, more) = (cells, gain), least);
        if (Destroyed) yield break;
        Object.Active = more > 0 && newcomers?.Any(GetsPlace) != false;
        gain.Value = Localize.I.Format(words, more);
    }

    bool GetsPlace(Character girl) => best.Find(cell => cell.id == girl.id) is { } place
        && Player.Team.GetTeamCharacters().Find(cell => cell.id == girl.id) is var now && (now == null || place.IsStartingMember && !now.IsStartingMember);

    /// <param name="found">Gets the line-up, and by how much it is stronger. 0 when that isn't worth a word.</param>
    public static IEnumerator FindBetter(Action<List<TeamCharacter>, int> found, double least = LeastGain)
    {
        int team = FingerprintOfTeam();
        if (Known.Value.Team != team)
            yield return AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, cells => Known.Value = (team, cells));
        var best = Known.Value.Best.Copies();
        int now = Player.Team.StrengthWith(), more = Player.Team.StrengthOf(best) - now;
        found(best, more > now * least ? more : 0);
    }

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
        yield return LineUp(best, () =>
        {
            if (Destroyed) return;
            Object.Active = false;
            OnLinedUp?.Invoke();
        });
    }

    /// Saves a line-up that was found, and says what it has brought. Steps that end when it is.
    public static IEnumerator LineUp(List<TeamCharacter> best, Action done)
    {
        ulong captain = Player.Team.Data!.order!.CaptainId;
        int before = Player.Team.StrengthWith();
        var draft = new LineUpDraft();
        Captaincy.Note(captain, best);
        draft.SetEditingOrder(best, MyOrder.ChooseCaptain(best, captain));
        bool saved = false;
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None))
            yield return RequestHelper.RequestSaveOrder(draft, success => saved = success);
        if (!saved) yield break;
        done();
        PassingNote.Show(Localize.I.Format("LineUpImproved", Player.Team.StrengthWith() - before));
    }
}
