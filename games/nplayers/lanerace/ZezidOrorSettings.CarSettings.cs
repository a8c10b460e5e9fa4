using System.Numerics;

namespace Harrowmint.NPlayers.ZezidOror;

public sealed partial class ZezidOrorSettings
{
    /// <summary>How a car drives. Ratios are parts of the time that a lane change or a jump takes.</summary>
    public sealed class CarSettings
    {
        /// <summary>Road units a second, and what is gained of them each second.</summary>
        public required float maxVelocity { get; init; }
        public required float acceleration { get; init; }

        public required float changeLaneDuration { get; init; }
        public required float maxRotationAngle { get; init; }
        public required Func<float, float> changeLaneCurve { get; init; }

        /// <summary>From here on the next lane change is accepted.</summary>
        public required float changeLaneBufferingRatio { get; init; }
        public required float unblockingJumpOnLaneChangeRatio { get; init; }

        public required float jumpDuration { get; init; }
        public required Vector3 jumpHeightEMH { get; init; }
        public required float unblockingLaneChangeOnJumpRatio { get; init; }

        /// <summary>The same after several lane changes without lifting the finger.</summary>
        public required float unblockingLaneChangeOnJumpRatioInSequences { get; init; }

        /// <summary>Seconds that a crashed car stands.</summary>
        public required float stunDuration { get; init; }
        public required float crashEffectsCooldownTime { get; init; }

        // Parts of the traffic's speed that are left after a crash in the air or between two lanes.
        public required float softCrashMultiplier { get; init; }
        public required float hardCrashMultiplier { get; init; }
        public required float onChangingLaneCrashMultiplier { get; init; }

        public required float breakDuration { get; init; }
    }
}
