using System.Collections;

namespace Quorvin;

/// All girls in a skit, side by side.
public sealed class SkitFaceController : Component
{
    const float FadeTime = 0.2f, StepAside = 0.25f;

    /// Their center and width while the answers to a question are shown beside them.
    const float MiddleAside = -245, SpanAside = 420;

    /// With more girls than this, a waving hand would cover the next face.
    const int MostWaving = 3;

    [Layout] readonly List<SkitFaceImage> faces = [];
    [Layout] readonly float distance, width, tweenScaleWaitTime, scaleAnimationEndWaitTime;

    bool isAside;
    float size = 1;
    Tween? sizing;

    IEnumerable<SkitFaceImage> Shown => faces.Where(face => face.Object.Active);

    /// Sets the clothes that the girls wear from now on.
    public void Dress(string outfit) => faces.ForEach(face => face.Outfit = outfit);

    /// Draws all faces of these rows in advance. Otherwise each would appear too late.
    public void Prepare(IEnumerable<SkitScript> rows)
    {
        foreach (var row in rows) (faces.Find(face => face.ProfileId == row.profileId) ?? faces[0]).Prepare(row.profileId, row.face);
    }

    /// Girls without a place take part invisibly.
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

    /// She stays invisible until somebody speaks.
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

    /// Places the girls from left to right around the middle, which they face.
    public void SetPos()
    {
        Arrange(0);
        foreach (var face in Shown) face.Gaze = -MathF.Sign(face.Place);
    }

    /// Makes room for the answers to a question, or moves back.
    public void StandAside(bool aside)
    {
        if (isAside == aside) return;
        isAside = aside;
        Arrange(StepAside);
    }

    // With more girls each gets smaller, so that their hair doesn't cover the next face.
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

    /// From 0 at the left edge of the screen to 1 at the right one; 0 for an invisible girl.
    public float PlaceOf(int profileId) =>
        Shown.FirstOrDefault(face => face.ProfileId == profileId) is { } face ? 0.5f + face.Place * size / Screen.Width : 0;

    /// The girls who don't speak are dimmed. For an invisible speaker all are dimmed, because her
    /// name is shown over one of them. With -1 nobody speaks, and all are lit.
    public void Talk(int profileId, int effect)
    {
        bool isUnseen = profileId >= 0 && !Shown.Any(face => face.ProfileId == profileId);
        foreach (var face in Shown)
            if (face.ProfileId == profileId) face.TalkAnimation(effect);
            else face.NormalAnimation(isBehind: isUnseen, isLit: profileId < 0);
    }

    /// The girls appear one after another.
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
