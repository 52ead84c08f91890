/*
 * Switches between normal and challenge matches and shows the objects that belong to each mode.
 * SetCanChallenge offers the buttons and stores the mode, while SetNonChallenge takes them away
 * and may show a message instead. A press goes through Switch, which refuses while IsLock is set
 * and otherwise calls SetCanChallenge before OnSwitch, so listeners already see the new mode.
 */
namespace Quorvin.Scene.Competition;

/// Lets a school below the national classes look for opponents from them.
public sealed class CompetitionChallengeMatchSwitch : Component
{
    [Layout] readonly Button normalButton = null!, challengeButton = null!;
    [Layout] readonly Text noChallengeWords = null!;
    [Layout] readonly SceneObject buttons = null!, noChallengeMessage = null!;
    [Layout] readonly List<SceneObject> objectsOnNormal = [], objectsOnChallenge = [];

    /// Remembers the choice for one tournament.
    static string ConfirmKey => $"CompetitionChallengeMatchSwitch_{Player.Competition.CurrentCompetition?.Id ?? 0}";
    public static bool IsKeepingChallenge => Preferences.HasKey(ConfirmKey);

    /// <summary>
    /// The visible button is the state: the one that leads back to normal matches is active just
    /// while challenge mode is on. Changing its visibility changes the mode.
    /// </summary>
    public bool IsChallengeMatch => normalButton.Object.Active;

    /// An opponent has already been chosen.
    public bool IsLock { get; set; }
    public Action? OnSwitch { get; set; }

    /// The school can advance only through matches against the country's best.
    public bool IsAdvised { set => challengeButton.Get<ButtonFace>()!.Kind = value ? "primary" : "secondary"; }

    protected override void OnCreated()
    {
        normalButton.OnOneClick(() => Switch(false));
        challengeButton.OnOneClick(() => Switch(true));
    }

    void Switch(bool challenge)
    {
        if (IsLock)
        {
            ShowLockMessageDialog();
            return;
        }
        SetCanChallenge(challenge);
        OnSwitch?.Invoke();
    }

    public void SetCanChallenge(bool challenge)
    {
        (Object.Active, buttons.Active, noChallengeMessage.Active) = (true, true, false);
        (normalButton.Object.Active, challengeButton.Object.Active) = (challenge, !challenge);
        SwitchObjects(challenge);
        Preferences.SetFlag(ConfirmKey, challenge);
        Preferences.Save();
    }

    public void SwitchObjects(bool challenge)
    {
        objectsOnNormal.ForEach(shown => shown.Active = !challenge);
        objectsOnChallenge.ForEach(shown => shown.Active = challenge);
    }

    public void SetNonChallenge(Model.Competition competition)
    {
        bool isNationClass = competition.Status?.CompetitionClass?.RankingType == CompetitionRankingType.National;
        string? lowest = Master.CompetitionClass.LastLocalClass(competition)?.title;
        noChallengeWords.Value = Localize.I.Format("CompetitionChallengeFrom", lowest);
        // A school in a national class gets the challenge objects without having a switch.
        SwitchObjects(isNationClass);
        buttons.Active = false;
        // The message is for schools below the national classes, once NationalGameStart is true.
        // In other cases the whole switch is hidden.
        Object.Active = noChallengeMessage.Active = !isNationClass && competition.NationalGameStart;
        // Makes IsChallengeMatch false, because hiding the parent doesn't change what this
        // button's own Active was set to.
        normalButton.Object.Active = false;
    }

    public static void ShowLockMessageDialog() =>
        OkCancelDialog.OpenSimpleDialog(Localize.I.Get("CompetitionChallengeModeTitle"), Localize.I.Get("CompetitionCanNotSwitchChallengeModeDescription"));
}
