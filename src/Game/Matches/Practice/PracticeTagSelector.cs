/*
 * Shows the chosen tags and opens the dialogs that change them. One button asks for a tournament
 * and a class, the other for tags within that class, which needs a Setting first. Both answers end
 * in ShowInformation, which redraws from Setting; PracticeMatchConfigDialog reads Setting to build
 * its Argument.
 */
using Quorvin.Scene.Competition;

namespace Quorvin.Dialog;

/// Selects the tags of a practice match, by a class of a tournament.
public sealed class PracticeTagSelector : Component
{
    [Layout] readonly Button tagInformationSelectButton = null!, tagSelectButton = null!;
    [Layout] readonly Text informationTitle = null!;
    [Layout] readonly SceneObject tagBase = null!, emptyMessage = null!;
    [Layout] readonly Image originTagIcon = null!;

    /// Null until a class has been chosen.
    public PracticeChallengeTagSetting? Setting { get; private set; }

    protected override void OnCreated()
    {
        tagInformationSelectButton.OnOneClick(SelectTagInformation);
        tagSelectButton.OnOneClick(ShowTagStatus);
    }

    public void SetInformation(PracticeTagInformation information, IEnumerable<int> chosen)
    {
        // A new Setting replaces the old one along with its tags. After another class is picked,
        // chosen is empty; for a rematch it holds the tags from last time.
        Setting = new(information, chosen);
        ShowInformation();
    }

    void ShowInformation()
    {
        var tags = Setting!.TagCollection.Tags;
        informationTitle.Value = Setting.Information.Competition.title;
        // The icons are copies from the last call and would pile up if they stayed.
        tagBase.DestroyChildren();
        foreach (var tag in tags) originTagIcon.Object.Copy<Image>(tagBase).Picture = ChallengeTagItemSquare.PictureOf(tag);
        emptyMessage.Active = tags.Count == 0;
    }

    void SelectTagInformation() => PracticeChallengeTagInformationDialog.Ask(new(Setting?.Information.Competition.id, Setting?.Information.Class.id), chosen =>
    {
        if (chosen != null) SetInformation(chosen, []);
    });

    void ShowTagStatus()
    {
        if (Setting == null) DialogUtil.ShowOkDialog(Localize.I.Get("PracticeMatchChallengeTag"), Localize.I.Get("PracticeMatchChallengeTagEmpty"));
        else PracticeChallengeTagStatus.Ask(Setting, _ => ShowInformation());
    }
}
