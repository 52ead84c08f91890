using Quorvin.Model.Master;
using R3;

namespace Quorvin.Scene.Competition;

/// The chosen tags, their effects, and the value of a win with them. They are saved only with "next".
public sealed class CompetitionChallengeTagStatus : Component
{
    const int PlaceOfCompany = 8;

    [Layout] readonly Button clearButton = null!, allAtOnceButton = null!, nextButton = null!;
    [Layout] readonly SceneObject tagStatusButtonParent = null!, tagEffectTextParent = null!, noTagEffectListText = null!;
    [Layout] readonly ChallengeTagItemSquare tagStatusButton = null!;
    [Layout] readonly Text tagPointEffectText = null!, tagEffectText = null!;
    [Layout] readonly Toggle nextSkipTagSettingToggle = null!;

    /// Fills the empty part of the page, until a tag needs the space.
    [Layout] readonly SceneObject company = null!;

    readonly List<SceneObject> shown = [];
    IChallengeTagSetting? setting;
    bool opensByItself;

    /// The player pressed a slot, with its tag. Without a slot, she wants to choose all tags.
    public Action<int?, CompetitionChallengeTag>? OnChoose { get; set; }
    public Action? OnNext { get; set; }

    protected override void OnCreated()
    {
        clearButton.OnOneClick(() => setting!.TagCollection.Clear());
        allAtOnceButton.OnOneClick(() => OnChoose?.Invoke(null, CompetitionChallengeTag.SetEmpty()));
        nextButton.OnOneClick(() =>
        {
            setting!.SaveTagPref();
            OnNext?.Invoke();
        });
        Own(nextSkipTagSettingToggle.Changes.Subscribe(skips => setting!.TagCollection.IsSkipTagStatus = skips));
        Watch(() => setting?.TagCollection.Version, _ => { if (setting != null) UpdateUI(); });
    }

    public void Open(IChallengeTagSetting model, bool opensByItself)
    {
        (setting, this.opensByItself, Object.Active) = (model, opensByItself, true);
        UpdateUI();
    }

    void UpdateUI()
    {
        var collection = setting!.TagCollection;
        nextSkipTagSettingToggle.IsOn = collection.IsSkipTagStatus;
        shown.ForEach(part => part.Destroy());
        shown.Clear();
        foreach (var (index, tag) in collection.Tags.Append(CompetitionChallengeTag.SetEmpty()).Index())
        {
            var slot = tagStatusButton.Object.Copy<ChallengeTagItemSquare>(tagStatusButtonParent);
            slot.SetContent(tag);
            slot.OnPress = () => OnChoose?.Invoke(index, tag);
            shown.Add(slot.Object);
        }
        company.Active = shown.Count < PlaceOfCompany;
        // Without tags there is nothing to remove, and the page doesn't open automatically.
        clearButton.OpenUnless(collection.Tags.Count > 0 ? null : "NothingChosenYet");
        nextSkipTagSettingToggle.Object.Active = opensByItself && collection.Tags.Count > 0;
        (noTagEffectListText.Active, tagPointEffectText.Object.Active) = (collection.Tags.Count == 0, collection.Tags.Count > 0);
        tagPointEffectText.Value = ChallengeTagTextExtension.TransPointDescription(ChallengeTagTextExtension.GetPoint(collection.Tags));
        foreach (var tag in collection.Tags)
        {
            var line = tagEffectText.Object.Copy<Text>(tagEffectTextParent);
            line.Value = tag.TransEffectDescription();
            shown.Add(line.Object);
        }
    }
}
