namespace Quorvin.Dirarorev;

/// Receives the events of animations in a drama.
public sealed class DirarorevAnimationEvent : Component
{
    string target = "", parameter = "";

    /// Ends a "wait" without a time.
    public void ResumeDirarorevScript()
    {
        CoreDebug.Log("[DirarorevAnimationEvent] ResumeDirarorevScript called.");
        CommonDef.FindBase(CommonDef.eBASEID.FIRST)?.Get<DirarorevManager>()?.CancelWaitState();
    }

    public void SetTarget(string value) => target = value;
    public void SetIntParameterName(string value) => parameter = value;

    /// Goes to the parameter named before, once.
    public void SetIntParameter(int value)
    {
        if (target == "" || parameter == "") return;
        CommonDef.FindObject(target)?.Get<Animator>()?.SetInt(parameter, value);
        parameter = "";
    }
}
