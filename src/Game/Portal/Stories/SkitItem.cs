/*
 * Shows one extra scene as a row with its title and first background, and replays it on tap. Set
 * stores the skit's id, and the button reads it only when tapped, so a later Set changes what the
 * button opens.
 */
using Quorvin.Dirarorev;
using Quorvin.Model.Master;
using Quorvin.Skit;
using Quorvin.WanderingSpace;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A short scene from an errand, to watch again.
public sealed class SkitItem : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly Button readButton = null!;
    [Layout] readonly SimpleBGController place = null!;

    int skitId;

    protected override void OnCreated() => readButton.OnOneClick(() => SkitDialog.Open(new(skitId)
    {
        IgnoreLogStore = true,
        Outfit = Master.QuestStep.FirstOrDefault(step => step.EventType == QuestStep.QuestEventType.Skit && step.questEventId == skitId) is { } step
            ? WanderingSdCharacter.OutfitOf(step) : null,
    }));

    /// <summary>
    /// A skit without a loaded table or background command returns early and keeps the place
    /// already shown. Underscores become hyphens, so "a_b" is set as "a-b".
    /// </summary>
    public void Set(CharacterStoryExtraStory story)
    {
        (skitId, title.Value) = (story.SkitId, story.title);
        // The first command of every skit sets its place.
        if (SkitController.LoadScriptTable(skitId)?.Scripts.Find(row => row.IsChangeBgCommand) is not { } first) return;
        place.Place = first.BgId.Replace('_', '-');
        if (Enum.TryParse(first.BgTime, out CommonDef.BackgroundTimeSlot time)) place.SetTimeSlot(time);
    }
}
