/*
 * Runs the album as a small state machine around IsPlaying, which is true from creation until the
 * opening animation ends and again during each page turn or change to a pair's page. Init sorts
 * the profiles, restores the column layout and shows the first page. Clicks, drags and selections
 * are ignored while IsPlaying is set, so each coroutine that sets it must lead to a point that
 * clears it. The first selection is kept in firstChoice, and a second, different one opens the
 * pair's page.
 */
using System.Collections;
using Quorvin.Tutorial;
using R3;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.BuddyAlbum;

/// Turns the pages of the album, and remembers the first chosen girl.
public sealed class BuddyAlbumController : Component
{
    /// The girl who is chosen from the start.
    public sealed record Argument(int FirstChoiceProfileID);

    const string ColumnTypePrefName = "BuddyAlbumIs5ColumnMode", OpenAnimation = "Open", NextAnimation = "Next",
        BackAnimation = "Back";
    const float FadeSeconds = 0.15f;

    List<CharacterProfile> characterProfileList = [];
    CharacterProfile? firstChoice;
    BuddyAlbumLayoutType layoutType;
    /// <summary>
    /// Index of the shown page, counted from 0.
    /// </summary>
    int pageCount;

    [Layout] readonly BuddyAlbumView view = null!;
    [Layout] readonly Group pages = null!;
    [Layout] readonly Animator book = null!;
    [Layout] readonly HorizontalDragEventHandler horizontalDragEventHandler = null!;

    /// An animation is running, and input has to wait.
    public bool IsPlaying { get; private set; } = true;

    protected override void OnCreated()
    {
        // The pages start invisible, and Open fades them in after the book has opened.
        pages.Alpha = 0;
        view.NextButton.OnOneClick(() => RunPageChangeAnimation(1));
        view.BackButton.OnOneClick(() => RunPageChangeAnimation(-1));
        // A drag with a positive distance goes back a page, any other goes forward.
        horizontalDragEventHandler.OnDraged += distance => RunPageChangeAnimation(distance > 0 ? -1 : 1);
        view.OnSelect = Select;
    }

    public void Init(Argument? argument)
    {
        characterProfileList = [.. Master.CharacterProfile.Where(profile => profile.constancy).OrderByDescending(profile => profile.priority)];
        layoutType = Preferences.GetInt(ColumnTypePrefName) == 1 ? BuddyAlbumLayoutType.Five : BuddyAlbumLayoutType.Three;
        // Without an argument the id compares with null, nothing matches, and no girl is chosen.
        firstChoice = characterProfileList.Find(profile => profile.id == argument?.FirstChoiceProfileID);
        ShowPage();
        Run(Open());
    }

    IEnumerator Open()
    {
        yield return Turn(OpenAnimation);
        yield return Fade(1);
        IsPlaying = false;
        ShowTutorial();
    }

    public void ChangeColumns()
    {
        if (IsPlaying) return;
        layoutType = layoutType == BuddyAlbumLayoutType.Three ? BuddyAlbumLayoutType.Five : BuddyAlbumLayoutType.Three;
        // Stored as 1 for five columns and 0 for three; Init reads any value but 1 as three.
        Preferences.SetInt(ColumnTypePrefName, layoutType == BuddyAlbumLayoutType.Five ? 1 : 0);
        Preferences.Save();
        // The same index would show other girls in the new layout and might not exist there, so
        // the album returns to the first page.
        pageCount = 0;
        ShowPage();
    }

    /// Does nothing beyond the first and the last page.
    public void RunPageChangeAnimation(int relativePageCount)
    {
        if (IsPlaying || !view.CanPageIndex(pageCount + relativePageCount)) return;
        // Set before the coroutine starts, so that a second click or drag can't begin another turn
        // and move pageCount twice.
        IsPlaying = true;
        Run(ChangePage(relativePageCount));
    }

    /// <summary>
    /// The content is exchanged between the two fades, while the pages are invisible.
    /// </summary>
    IEnumerator ChangePage(int relativePageCount)
    {
        yield return Fade(0);
        yield return Turn(relativePageCount > 0 ? NextAnimation : BackAnimation);
        pageCount += relativePageCount;
        ShowPage();
        yield return Fade(1);
        IsPlaying = false;
    }

    /// <summary>
    /// Both calls are needed in this order: the marks for the chosen girl are worked out from the
    /// profiles that the page has just received.
    /// </summary>
    void ShowPage()
    {
        view.SetCharacterProfileList(layoutType, characterProfileList, pageCount);
        view.SetFirstCharacterProfile(firstChoice);
    }

    /// <summary>
    /// With nobody chosen, a click chooses the girl; a click on the same girl clears the choice; a
    /// click on another one opens the pair.
    /// </summary>
    void Select(CharacterProfile profile)
    {
        if (IsPlaying) return;
        if (firstChoice != null && firstChoice != profile)
        {
            IsPlaying = true;
            Run(OpenPair(firstChoice.id, profile.id));
            return;
        }
        firstChoice = firstChoice == null ? profile : null;
        view.SetFirstCharacterProfile(firstChoice);
    }

    /// <summary>
    /// Ends with the pages invisible and IsPlaying still true, so the album takes no input behind
    /// the pair's page. OnBackFromDetail starts the coroutine that undoes both.
    /// </summary>
    IEnumerator OpenPair(int first, int second)
    {
        yield return Fade(0);
        AudioManager.I.PlaySe(Sound.PairAlbum);
        BuddyAlbumDetailScene.ChangeScene(new(first, second, Player.Buddies.GetByProfileId(first, second)), SceneOption.Additive);
    }

    /// Called when the pair's page was closed.
    public void OnBackFromDetail()
    {
        firstChoice = null;
        view.SetFirstCharacterProfile(null);
        Run(Return());
    }

    IEnumerator Return()
    {
        yield return Fade(1);
        IsPlaying = false;
    }

    /// <summary>
    /// Starts from the present alpha, so a fade to the value already reached changes nothing
    /// visible.
    /// </summary>
    Tween Fade(float alpha) => Tweens.Number(pages.Alpha, alpha, FadeSeconds, value => pages.Alpha = value, this);

    IEnumerator Turn(string animation)
    {
        AudioManager.I.PlaySe(Sound.PageTurn);
        book.Play(animation);
        yield return book.WaitFor(animation, 1);
    }

    /// <summary>
    /// Opens the three explanation pages, "buddyAlbum1" to "buddyAlbum3", unless they are marked as
    /// shown. The mark is set before the dialog opens, so closing it early doesn't bring it back.
    /// </summary>
    static void ShowTutorial()
    {
        if (TutorialData.GetTipsDisplayed(TutorialTipsType.BuddyAlbum)) return;
        TutorialData.SetTipsDisplayed(TutorialTipsType.BuddyAlbum, true);
        TutorialCommentaryDialog.Open([.. Enumerable.Range(1, 3).Select(page => CommentaryData.Words($"buddyAlbum{page}"))]);
    }
}
