using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.CharacterPortalTop;

/// A row of girls that the player can drag. The one in the middle is selected. Only visible girls have an object, which is reused at the other end.
public sealed class CharacterSelectList : Component, IPointerWheel
{
    const int CharacterMax = 13, LongestWithEnds = 12;
    const float FramesPerSecond = 60;

    readonly List<CharacterSelectListItem> items = [];
    List<CharacterProfile> categorizedProfiles = [];
    PortalProfiles? portalProfiles;
    int first, chosen;              // the girl at place 0; the selected place
    int? autoCenteringByUser;       // the place that the player has pressed
    float previousContentPosition;
    float turned;                   // the part of a step that the wheel has turned so far

    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly Rect contentTransform = null!, veil = null!;
    [Layout] readonly SceneObject girl = null!;
    [Layout] readonly Text selectedCharacterFullName = null!, selectedCharacterAlphabetName = null!, selectedCharacterTrustRank = null!;
    [Layout] readonly Marks selectedCharacterTrustSteps = null!;
    [Layout] readonly Button leftButton = null!, rightButton = null!, selectedCharacterFullNameButton = null!;
    [Layout] readonly int characterWidth = 160;

    /// The fraction of the distance to the nearest place that the row moves in 1/60 second, once it is slower than the given pixels per second.
    [Layout] readonly float elasticPower = 0.25f, autoCenteringThreshold = 240;
    [Layout] readonly float interactiveCenteringDuration = 0.32f;

    bool GoesRound => categorizedProfiles.Count > LongestWithEnds;

    CharacterSelectListItem Selected => ItemAt(chosen);

    // A visible place keeps its object.
    CharacterSelectListItem ItemAt(int place) => items[(place % CharacterMax + CharacterMax) % CharacterMax];

    CharacterProfile? ProfileAt(int place)
    {
        int index = first + place, count = categorizedProfiles.Count;
        return GoesRound ? categorizedProfiles[(index % count + count) % count] : categorizedProfiles.ElementAtOrDefault(index);
    }

    protected override void OnCreated()
    {
        leftButton.OnClick(() => AutoSelecting(-1));
        rightButton.OnClick(() => AutoSelecting(1));
        selectedCharacterFullNameButton.OnOneClick(Enter);
        for (int i = 0; i < CharacterMax; i++)
        {
            var item = girl.Copy<CharacterSelectListItem>(contentTransform.Object);
            item.Clicked = () =>
            {
                if (item == Selected) Enter();
                else AutoSelecting(item.Place - chosen);
            };
            items.Add(item);
        }
    }

    /// Restarts with this girl in the middle, or with the first of the list.
    public void Set(int profileId, List<CharacterProfile> categorizedProfiles, PortalProfiles portalProfiles)
    {
        (this.categorizedProfiles, this.portalProfiles) = (categorizedProfiles, portalProfiles);
        first = Math.Max(0, categorizedProfiles.FindIndex(profile => profile.id == profileId));
        StopAutoSelecting();
        scrollRect.StopMovement();
        contentTransform.Position = contentTransform.Position with { X = previousContentPosition = 0 };
        UpdateSelectedCharacter(0);
        items.ForEach(item => item.SetSelected(item == Selected ? 1 : 0));
    }

    void UpdateSelectedCharacter(int middle)
    {
        chosen = middle;
        for (int place = middle - CharacterMax / 2; place <= middle + CharacterMax / 2; place++)
            ItemAt(place).Set(place, place * characterWidth, ProfileAt(place));
        // A veil separates her from the girls behind.
        veil.Object.SiblingIndex = int.MaxValue;
        Selected.Object.SiblingIndex = int.MaxValue;
        (leftButton.Object.Active, rightButton.Object.Active) = (ProfileAt(middle - 1) != null, ProfileAt(middle + 1) != null);
        (selectedCharacterFullName.Value, selectedCharacterAlphabetName.Value) = (Selected.FullName, Selected.AlphabetName);
        selectedCharacterTrustRank.Value = $"{Selected.Trust.Rank}";
        selectedCharacterTrustSteps.ShowTrust(Selected.ProfileId, Selected.Trust);
    }

    protected override void OnFrame()
    {
        if (categorizedProfiles.Count == 0) return;
        if (scrollRect.Dragging) StopAutoSelecting();
        float x = HoldBetweenEnds(contentTransform.Position.X);
        bool isScrolling = scrollRect.Dragging || Math.Abs(x - previousContentPosition) > autoCenteringThreshold * World.Delta;
        if (!isScrolling && autoCenteringByUser == null) x = AutoCentering(x);
        if (x != contentTransform.Position.X) contentTransform.Position = contentTransform.Position with { X = x };
        if (x != previousContentPosition) UpdateByScrollPosition(x);
    }

    float HoldBetweenEnds(float x)
    {
        if (GoesRound) return x;
        float held = Math.Clamp(x, (first + 1 - categorizedProfiles.Count) * characterWidth, first * characterWidth);
        if (held != x) scrollRect.StopMovement();
        return held;
    }

    float AutoCentering(float x)
    {
        scrollRect.StopMovement();
        float way = -chosen * characterWidth - x;
        return Math.Abs(way) < 0.5f ? x + way : x + way * (1 - MathF.Pow(1 - elasticPower, World.Delta * FramesPerSecond));
    }

    void UpdateByScrollPosition(float x)
    {
        previousContentPosition = x;
        veil.Position = veil.Position with { X = -x };
        int middle = (int)MathF.Round(-x / characterWidth);
        if (middle != chosen)
        {
            UpdateSelectedCharacter(middle);
            AudioManager.I.PlaySe(Sound.ScrollStep);
        }
        foreach (var item in items) item.SetSelected(Math.Max(0, 1 - Math.Abs(item.Place + x / characterWidth)));
    }

    /// Moves on by this many places. Further calls during the movement add up.
    public void AutoSelecting(int characterAmount)
    {
        int wanted = (autoCenteringByUser ?? chosen) + characterAmount;
        if (scrollRect.Dragging || ProfileAt(wanted) == null) return;
        scrollRect.StopMovement();
        StopAutoSelecting();
        autoCenteringByUser = wanted;
        contentTransform.MoveTo(contentTransform.Position with { X = -wanted * characterWidth }, interactiveCenteringDuration)
            .Then(() => autoCenteringByUser = null);
    }

    void StopAutoSelecting()
    {
        if (autoCenteringByUser != null) contentTransform.Object.KillTweens();
        autoCenteringByUser = null;
    }

    public void OnWheel(PointerEvent e)
    {
        turned += e.WheelOn;        // trackpads report fractions of a step
        for (; Math.Abs(turned) >= 1; turned -= Math.Sign(turned)) AutoSelecting(Math.Sign(turned));
    }

    void Enter()
    {
        AudioManager.I.PlaySe(Sound.Press);
        CharacterPortalDetailScene.ChangeScene(new(Selected.ProfileId) { ProfileList = categorizedProfiles, ValidateProfileList = portalProfiles });
    }
}
