namespace Quorvin.Dirarorev;

/// A background that knows the time of day. A ratio of 0.05 fades in 20 frames.
public interface IBGController
{
    void SetTimeSlot(CommonDef.BackgroundTimeSlot timeSlot);
    void FadeIn(float ratio);
    void FadeOut(float ratio);
}
