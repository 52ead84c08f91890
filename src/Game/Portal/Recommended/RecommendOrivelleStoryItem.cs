/*
 * Shows a training story as a row with a button to play it and one to read it. Set decides whether
 * it can be played and puts the reason against it into the hint. Play hands the story to
 * SuccessManager inside the Prepare callback, before the next scene opens. Read fetches the
 * partner characters first, because the story list is opened with the one that has this girl's
 * profile id.
 */
using Quorvin.Model.StoryListSuccess;
using Quorvin.Success;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A training story in which the player has met her: to play again, or to read.
public sealed class RecommendOrivelleStoryItem : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly Image place = null!;
    [Layout] readonly Button orivelleStoryButton = null!, storyButton = null!;

    Chapter successChapter = null!;
    int characterProfileId;

    protected override void OnCreated()
    {
        orivelleStoryButton.OnOneClick(Play);
        storyButton.OnOneClick(Read);
    }

    public void Set(Chapter chapter, int profileId)
    {
        (successChapter, characterProfileId, title.Value) = (chapter, profileId, chapter.title);
        place.Picture = StoryLook.Of(Master.SuccessStory.Get(chapter.id)?.imageId ?? 0).Background;
        var (story, closed) = (Player.SuccessStory.GetStory(chapter.id), Places.WhyClosed("success"));
        orivelleStoryButton.Interactable = closed == null && story is { Playable: true };
        // A story that is missing or not showable gets the general text. The words of a closed
        // place go before either reason.
        string why = story is { Showable: true } ? story.WhyLocked : Localize.I.Get("PortalTrainingOver");
        orivelleStoryButton.Get<Hint>()!.Words = closed?.Words ?? why;
    }

    void Play()
    {
        // Looks the story up again at the press; without one, nothing happens.
        if (Player.SuccessStory.GetStory(successChapter.id) is not { } story) return;
        SuccessManager.I.Prepare(() =>
        {
            SuccessManager.I.SetSelectedStoryToSuccessManager(story);
            SuccessPreparationScene.TransitionToSuccessOrderCompositionScene(story.storyId, new() { story = story }, SceneOption.Additive);
        });
    }

    void Read()
    {
        // A missing result or a list without this girl passes null as the partner.
        var partners = new PartnerCharactersTask(successChapter.id);
        NetworkManager.I.Connect(new(partners)
        {
            OnSuccess = () => StoryListSuccessScene.ChangeScene(
                new(successChapter, partners.Result?.partnerCharacters.Find(partner => partner.characterProfileId == characterProfileId)),
                SceneOption.Additive),
        });
    }
}
