/*
 * Connects the home screen's buttons and swipes with the cards and the voice. Init hands the
 * characters to MypageCharacterBackImage, which keeps the current index and does the fading.
 * Paging silences the girl and starts a turn, and when that has ended, OnPaged lets the new one
 * speak and updates the tag. While a turn is running, further paging is ignored.
 */
namespace Quorvin.Scene;

/// The cards on the home screen: the player's choice first, then the team.
public sealed class MyPageCharacterViewer : Component
{
    /// <summary>
    /// The numbers are end values for the turn: -1 leads to the next card, 1 to the previous one.
    /// </summary>
    public enum PagingDirection { Right = -1, Left = 1 }

    const float LeastSwipe = 0.5f, ControlsFadeTime = 0.2f;

    [Layout] readonly MypageCharacterBackImage backImage = null!;
    [Layout] readonly HorizontalDragEventHandler screenButton = null!;
    [Layout] readonly MyPageCharacterVoice voice = null!;
    [Layout] readonly CharacterVoiceText voiceText = null!;
    [Layout] readonly Button rightPage = null!, leftPage = null!;
    [Layout] readonly Group controls = null!;
    [Layout] readonly SceneObject typeTag = null!;
    [Layout] readonly Text characterType = null!;
    [Layout] readonly Animator characterTypeAnimator = null!;

    public bool activeInHierarchy => Object.ActiveInTree;

    protected override void OnCreated()
    {
        rightPage.OnOneClick(() => PagingByButton(PagingDirection.Right));
        leftPage.OnOneClick(() => PagingByButton(PagingDirection.Left));
        screenButton.OnOneClick(PlayVoice);
        screenButton.OnDraging += FadeBackImage;
        screenButton.OnDraged += PagingBySwipe;
    }

    public void SetActive(bool active) => Object.Active = active;

    public void ShowControls(bool shown) => controls.FadeTo(shown ? 1 : 0, ControlsFadeTime);

    public void Init()
    {
        // The cards come first, because the tag is chosen by the current character.
        backImage.Init(GetMyPageCharacters());
        SetCharacterType();
    }

    static List<Character> GetMyPageCharacters()
    {
        // ConvertAll makes a new list, so the reordering below leaves the team untouched. Without
        // team data the list starts empty.
        var ids = Player.Team.Data?.order?.GetStartingMembers().ConvertAll(member => member.id) ?? [];
        if (Player.Mypage.Data?.mypage is { playerHomeCharacterId: not 0 and var chosen })
        {
            // Removed before it is inserted, so that a chosen starter appears once: 3, 5, 7 with 5
            // chosen becomes 5, 3, 7. A chosen card outside the team is added in front.
            ids.Remove(chosen);
            ids.Insert(0, chosen);
        }
        // Ids for which no character is found drop out here.
        return [.. ids.Select(Player.Character.GetCharacterById).OfType<Character>()];
    }

    public void PlayVoice()
    {
        if (backImage.CurrentCharacter?.SkinCharacter is not { } character) return;
        voice.PlayVoice(character, voiceText);
        // Must come after PlayVoice, which sets the mood of the new line.
        backImage.CurrentCard?.URSituationImage.React(voiceText.Mood);
    }

    protected override void OnFrame() => backImage.CurrentCard?.URSituationImage.Follow(voiceText.Mood);

    void PagingByButton(PagingDirection direction)
    {
        if (backImage.Fading) return;
        FallSilent();
        backImage.TurnFromBeginning((int)direction, OnPaged);
    }

    void FadeBackImage(float swipe)
    {
        if (!backImage.Fading) backImage.FadeWithValue(swipe);
    }

    void PagingBySwipe(float swipe)
    {
        if (backImage.Fading) return;
        FallSilent();
        // A swipe of more than half the range completes the turn. A shorter one passes 0, which
        // keeps the current card, yet OnPaged still runs and she speaks again.
        backImage.TurnFromMiddle(Math.Abs(swipe) > LeastSwipe ? swipe : 0, OnPaged);
    }

    // The next girl must not continue the text of the previous one.
    void FallSilent()
    {
        AudioManager.I.StopVoice();
        voiceText.Hide();
    }

    /// <summary>
    /// Runs after the index has moved, so both calls see the new card.
    /// </summary>
    void OnPaged()
    {
        PlayVoice();
        SetCharacterType();
    }

    void SetCharacterType()
    {
        typeTag.Active = backImage.CurrentCharacter != null;
        if (!typeTag.Active) return;
        characterType.Value = Localize.I.Get(backImage.IsFavorite ? "MyPageDisplayFavorite" : "MyPageDisplayStamen");
        characterTypeAnimator.Play(characterTypeAnimator.State);
    }
}
