using Quorvin.Model.Master;
using R3;

namespace Quorvin.Scene.Competition;

/// The tags chosen so far, what they do, and what a win is worth with them. Only "next" stores them.
public sealed class CompetitionChallengeTagStatus : Component
{
    const int PlaceOfCompany = 8;

    [Layout] readonly Button clearButton = null!, allAtOnceButton = null!, nextButton = null!;
    [Layout] readonly SceneObject tagStatusButtonParent = null!, tagEffectTextParent = null!, noTagEffectListText = null!;
    [Layout] readonly ChallengeTagItemSquare tagStatusButton = null!;
    [Layout] readonly Text tagPointEffectText = null!, tagEffectText = null!;
    [Layout] readonly Toggle nextSkipTagSettingToggle = null!;

    /// Stands where the page is empty, until a tag needs the place.
    [Layout] readonly SceneObject company = null!;

    readonly List<SceneObject> shown = [];
    IChallengeTagSetting? setting;
    bool opensByItself;

    /// A place was pressed, with its tag; or all of them, without a place.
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
        // Without a tag there is nothing to remove, and the page doesn't open by itself.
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
