/*
 * Keeps a copy of the card for each character that has a picture, and turns between them by fading
 * the front one to reveal the one behind. A drag calls FadeWithValue repeatedly; letting go or
 * pressing a button starts a tween through StartLeafThorough. EndLeafThrough then moves the index
 * and restores the cards, and the caller's callback follows. The sign of a swipe value gives the
 * direction, its size the progress of the fade.
 */
using Quorvin.Card;

namespace Quorvin.Scene;

/// The cards on the home screen, one behind the other. A swipe fades the front one; a negative distance leads to the next card.
public sealed class MypageCharacterBackImage : Component
{
    const float DurationFromBeginning = 0.4f, DurationFromMiddle = 0.167f;

    /// <summary>
    /// Init adds the cards in the order of the characters, and currentIndex is used for both lists.
    /// </summary>
    readonly List<URNormalSituationCard> cacheCards = [];
    List<Character> cacheCharacters = [];
    int currentIndex;

    [Layout] readonly URNormalSituationCard card = null!;
    [Layout] readonly SceneObject topImageParent = null!, backImageParent = null!;

    public bool Fading { get; private set; }

    /// Without a favorite, the first player of the line-up is shown.
    public bool IsFavorite => CurrentCharacter?.id == Player.Mypage.Data?.mypage?.playerHomeCharacterId;

    public Character? CurrentCharacter => cacheCharacters.ElementAtOrDefault(currentIndex);
    public URNormalSituationCard? CurrentCard => cacheCards.ElementAtOrDefault(currentIndex);

    /// <summary>
    /// Callers must make sure that there are cards, because the remainder by zero throws.
    /// </summary>
    int NextIndex => (currentIndex + 1) % cacheCards.Count;
    /// <summary>
    /// Adding the count first keeps the remainder from being negative: with five cards, index 0
    /// leads to 4.
    /// </summary>
    int PrevIndex => (currentIndex + cacheCards.Count - 1) % cacheCards.Count;

    public void Init(List<Character> characters)
    {
        // Whoever has no picture is left out here, so the loop below can rely on one.
        cacheCharacters = characters.FindAll(character => PictureOf(character) != null);
        foreach (var character in cacheCharacters)
        {
            var made = card.Object.Copy<URNormalSituationCard>(backImageParent);
            made.SetCardData(new NormalCardParam(PictureOf(character)!));
            made.Object.Active = false;
            cacheCards.Add(made);
        }
        // A back index of -1 means that no card waits behind the front one.
        if (cacheCards.Count > 0) SetImagehierarchy(currentIndex, -1);
    }

    /// Only the rarest cards show a changed picture.
    static Model.Master.Character? PictureOf(Character character) =>
        character.CharacterMaster is { } own && own.Rarity >= RarityEnum.UR ? character.SkinCharacter : character.CharacterMaster;

    public void TurnFromBeginning(float endValue, Action callback) => StartLeafThorough(0, endValue, DurationFromBeginning, callback);

    /// <summary>
    /// Released at -0.7, the fade runs on to -1. A start value of 0 also ends at 0, and the front
    /// card becomes opaque again.
    /// </summary>
    public void TurnFromMiddle(float startValue, Action callback) => StartLeafThorough(startValue, SwipeToEndValue(startValue), DurationFromMiddle, callback);

    void StartLeafThorough(float startValue, float endValue, float duration, Action callback)
    {
        if (cacheCards.Count == 0) return;
        // Stays true until EndLeafThrough. The viewer checks it, so that no drag or second turn
        // interferes with the tween.
        Fading = true;
        // The target has to be active behind the front card before that starts to fade.
        SetImagehierarchy(currentIndex, SwipeToIndex(endValue));
        Tweens.Number(startValue, endValue, duration, LeafThrough, this).Ease(Ease.OutExpo).Then(() =>
        {
            // The index must change before the callback, which asks for the current character.
            EndLeafThrough(endValue);
            callback();
        });
    }

    /// Called while the player drags.
    public void FadeWithValue(float swipe)
    {
        if (cacheCards.Count == 0) return;
        swipe = Math.Clamp(swipe, -1, 1);
        SetImagehierarchy(currentIndex, SwipeToIndex(swipe));
        LeafThrough(swipe);
    }

    /// <summary>
    /// Both directions fade alike: 0.3 and -0.3 give an alpha of 0.7.
    /// </summary>
    void LeafThrough(float value) => cacheCards[currentIndex].CardAlpha = 1 - Math.Min(Math.Abs(value), 1);

    void EndLeafThrough(float endValue)
    {
        currentIndex = SwipeToIndex(endValue);
        SetImagehierarchy(currentIndex, -1);
        // Comes after the rearrangement, when the faded card is already inactive and can't flash
        // up again.
        cacheCards.ForEach(shown => shown.CardAlpha = 1);
        Fading = false;
    }

    /// <summary>
    /// With five cards and index 0, -1 leads to 1, 1 leads to 4, and 0 stays.
    /// </summary>
    int SwipeToIndex(float swipe) => swipe < 0 ? NextIndex : swipe > 0 ? PrevIndex : currentIndex;

    static float SwipeToEndValue(float swipe) => Math.Sign(swipe);

    void SetImagehierarchy(int frontIndex, int backIndex)
    {
        // Equal when the swipe is 0 or there is a single card. The arrangement then stays as it
        // is.
        if (frontIndex == backIndex) return;
        for (int i = 0; i < cacheCards.Count; i++)
        {
            cacheCards[i].Object.MoveTo(i == frontIndex ? topImageParent : backImageParent);
            cacheCards[i].Object.Active = i == frontIndex || i == backIndex;
        }
        // The player shouldn't swipe to an empty place.
        if (backIndex >= 0) return;
        cacheCards[NextIndex].URSituationImage.Prepare();
        cacheCards[PrevIndex].URSituationImage.Prepare();
    }
}
