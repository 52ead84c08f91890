namespace Quorvin.GUI.ExternalLink.WithQuery.Target;

/// The site of a campaign.
public sealed class Vessik
{
    public sealed class ApiResponseModel
    {
        public int vessikCampaignId;
    }
}
