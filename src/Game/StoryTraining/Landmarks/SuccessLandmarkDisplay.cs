using System.Collections;

namespace Quorvin.SuccessCardGame.UI;

/// Shows the landmark of the section.
public sealed class SuccessLandmarkDisplay : Component
{
    const string LandmarkPrefabPathFormat = "AnimationPrefabs/Success/Landmark/Pre_Success_Landmark_{0}";

    [Layout] readonly SuccessCardActionAnimator animator = null!;
    [Layout] readonly Group group = null!;

    public SuccessLandmarkController? DisplayLandmark { get; private set; }

    /// For animations that add a card to the deck.
    public Action<string>? UpdateNextCard { get; private set; }

    public SuccessCardActionAnimator GetAnimator() => animator;

    /// <param name="updateNextCard">Shows the deck as it was at a certain moment of the day.</param>
    public void Initialize(Action<string> updateNextCard)
    {
        DisplayLandmark?.Object.Destroy();
        DisplayLandmark = null;
        UpdateNextCard = updateNextCard;
        if (Master.SuccessLandmark.GetBySectionId(SuccessCardManager.I.SectionId) is not { } row || SuccessCardManager.I.Landmark is not { } model) return;
        string layout = string.Format(LandmarkPrefabPathFormat, row.imageId);
        if (Layouts.Find(layout) is not { } template)
        {
            Log.Warning($"There is no landmark '{layout}'");
            return;
        }
        DisplayLandmark = template.Copy<SuccessLandmarkController>(Object);
        DisplayLandmark.SetTitle(row.title, Localize.I.Get($"SuccessLandmark{row.imageId}"));
        DisplayLandmark.SetModel(this, model);
        DisplayLandmark.Get<Button>().OnOneClick(() => GuideDialog.Open($"help/{row.helpId}"));
    }

    /// Plays all effects of the landmark at that moment of the day.
    public IEnumerator PlayLandmarkAnimation(string timing)
    {
        if (DisplayLandmark is not { } landmark) yield break;
        foreach (var state in SuccessCardManager.I.GetElapsedState()?.LandmarkStates.FindAll(state => state.Timing == timing) ?? [])
            yield return Run(landmark.PlayLandmarkAnimation(state));
    }

    public void Hide() => (group.Alpha, group.TakesInput) = (0, false);
    public void Show() => (group.Alpha, group.TakesInput) = (1, true);
}
