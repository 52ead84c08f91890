using System.Collections;

namespace Quorvin;

/// All who take part in a skit, side by side.
public sealed class SkitFaceController : Component
{
    const float FadeTime = 0.2f, StepAside = 0.25f;

    /// Where they stand beside the answers to a question: around that place, and so far from the first to the last.
    const float MiddleAside = -245, SpanAside = 420;

    /// Among more of them a hand that waves would be before the next one's face.
    const int MostWaving = 3;

    [Layout] readonly List<SkitFaceImage> faces = [];
    [Layout] readonly float distance, width, tweenScaleWaitTime, scaleAnimationEndWaitTime;

    bool isAside;
    float size = 1;
    Tween? sizing;

    IEnumerable<SkitFaceImage> Shown => faces.Where(face => face.Object.Active);

    /// What the girls wear from now on.
    public void Dress(string outfit) => faces.ForEach(face => face.Outfit = outfit);

    /// Has every face drawn that somebody makes in these rows, or each would come a moment too late.
    public void Prepare(IEnumerable<SkitScript> rows)
    {
        foreach (var row in rows) (faces.Find(face => face.ProfileId == row.profileId) ?? faces[0]).Prepare(row.profileId, row.face);
    }

    /// Whoever finds no place takes part unseen.
    public void SetCharacters(IReadOnlyCollection<int> profileIds)
    {
        if (profileIds.Count == 0) return;
        Clear();
        foreach (var face in faces) face.IsCrowded = profileIds.Count > MostWaving;
        foreach (int profileId in profileIds) AddFace(profileId);
        SetPos();
    }

    public void Clear()
    {
        isAside = false;
        foreach (var face in faces) face.Object.Active = false;
    }

    /// She stays unseen until somebody speaks.
    public void AddFace(int profileId)
    {
        if (faces.Find(face => !face.Object.Active) is not { } free) return;
        free.Object.Active = true;
        free.SetProfile(profileId);
    }

    public void RemoveFace(int profileId)
    {
        if (Shown.FirstOrDefault(face => face.ProfileId == profileId) is not { } face) return;
        face.Object.Active = false;
        SetPos();
    }

    /// From the left to the right, around the middle, to which they look.
    public void SetPos()
    {
        Arrange(0);
        foreach (var face in Shown) face.Gaze = -MathF.Sign(face.Place);
    }

    /// They make room for the answers to a question, or come back.
    public void StandAside(bool aside)
    {
        if (isAside == aside) return;
        isAside = aside;
        Arrange(StepAside);
    }

    // The more there are, the further they step back, or one's hair would hide the next one's face.
    static float SizeAside(int count) => count switch { > 3 => 0.7f, 3 => 0.85f, _ => 1 };

    void Arrange(float seconds)
    {
        int count = Shown.Count();
        size = isAside ? SizeAside(count) : 1;
        sizing?.Kill();
        sizing = Rect.ScaleTo(size, seconds).Ease(Ease.OutCubic);
        float step = Math.Min(distance, isAside ? SpanAside / size / (count - 1) : width / count);
        float left = (isAside ? MiddleAside / size : 0) - step * (count - 1) / 2;
        foreach (var (i, face) in Shown.Index()) face.GoTo(left + i * step, seconds);
    }

    public void SetFace(int profileId, string face) => faces.Find(image => image.ProfileId == profileId)?.SetFace(face);

    /// From 0 at the left edge of the screen to 1 at the right one; 0 for somebody unseen.
    public float PlaceOf(int profileId) =>
        Shown.FirstOrDefault(face => face.ProfileId == profileId) is { } face ? 0.5f + face.Place * size / Screen.Width : 0;

    /// The others look on, and step back for somebody unseen, whose name lies over one of them. With -1 nobody speaks, and all stand in the light.
    public void Talk(int profileId, int effect)
    {
        bool isUnseen = profileId >= 0 && !Shown.Any(face => face.ProfileId == profileId);
        foreach (var face in Shown)
            if (face.ProfileId == profileId) face.TalkAnimation(effect);
            else face.NormalAnimation(isBehind: isUnseen, isLit: profileId < 0);
    }

    /// One after another.
    public IEnumerator Appear(bool present)
    {
        foreach (var face in Shown.ToArray())
        {
            face.Appear(present, FadeTime);
            yield return Wait.Seconds(tweenScaleWaitTime);
        }
        yield return Wait.Seconds(scaleAnimationEndWaitTime);
    }
}
