using Quorvin.Adventure;
using Quorvin.Skit;
using R3;

namespace Quorvin.Dialog.AdventureSkitEventDialog;

/// Plays a story of the journey. Answers with the id of the player's choice, or 0.
public sealed class AdventureSkitEventDialog : DialogBase<AdventureSkitEventDialog, AdventureSkitEventDialog.Argument, int?>
{
    /// <param name="adventurePoint">The points that the player can spend; null when a story is only replayed.</param>
    public sealed record Argument(int skitId, int? adventurePoint = null)
    {
        /// Companions who are present without speaking.
        public IEnumerable<int> Company { get; init; } = [];

        public static Argument InitWithAdventurePoint(int skitId) => 
            new(skitId, AdventureManager.I.Point) { Company = AdventureManager.I.Companions };
    }

    const string SkitFileNameFormat = "skitOA_{0}";

    [Layout] readonly SkitController skit = null!;
    [Layout] readonly Button skipTalkButton = null!;
    [Layout] readonly Text adventurePointValueText = null!;
    [Layout] readonly SceneObject adventurePointValueBase = null!;

    protected override void OnCreated()
    {
        skipTalkButton.OnOneClick(OnBackEvent);
        skit.OnCompleteScript += HideSkipButton;
        skit.OnComplete += () => Close(Math.Max(0, skit.SelectionMasterId));
    }

    public override void Show(Argument argument)
    {
        adventurePointValueBase.Active = argument.adventurePoint != null;
        adventurePointValueText.Value = $"{argument.adventurePoint:N0}";
        skit.Company = argument.Company;
        var script = SkitController.LoadScriptTable(string.Format(SkitFileNameFormat, argument.skitId));
        skit.StartScript(argument.adventurePoint == null ? script : script.With(argument.Company, argument.skitId));
    }

    void HideSkipButton() => skipTalkButton.Object.Active = false;

    protected override void OnBackEvent()
    {
        if (!skipTalkButton.Object.Active) return;
        if (AdventureSetting.CheckSkitSkip)
            OkCancelDialog.ShowYesNoDialog(Localize.I.Get("SkitDialogSkipConfirmTitle"), Localize.I.Get("SkitDialogSkipConfirmDescription"),
                backKeyEnable: false).Where(yes => yes).Subscribe(_ => SkipSkit());
        else SkipSkit();
    }

    /// Skips to the next choice, which the player has to make herself.
    public void SkipSkit()
    {
        skit.SkipUtilChoice = true;
        skit.ForceTap();
    }
}
