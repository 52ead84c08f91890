namespace Quorvin.Model;

/// When a girl joins a training run.
public partial class PartnerCharacterEncounter
{
    public int index;
    public int id;
    public int monthId;
    public int startTurn;
    public int duration;
    public int characterProfileId;
    public int planningCardGroup;
    public int? tagId;
}
