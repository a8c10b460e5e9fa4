namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>A car of the traffic: half asleep, with somebody flying over it, and with somebody in its boot.</summary>
public sealed record TrafficLook(ApproachingPicture Driving, ApproachingPicture Amazed, ApproachingPicture Hit)
{
    public IEnumerable<ApproachingPicture> All => [Driving, Amazed, Hit];
}
