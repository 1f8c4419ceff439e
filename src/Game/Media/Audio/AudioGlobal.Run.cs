namespace Trovano;

// The sounds of a run: the rider, what he hits and what flies past.
public sealed partial class AudioGlobal
{
    const float QuietFeet = -14;

    /// <summary>Seconds from the throw until the animal lands on the rider.</summary>
    const float SatOnDelay = 1.25f;

    /// <summary>Makes steps quiet while the rider is in the air. The next step of a ridden animal sets their volume again.</summary>
    public static void PlayerJump()
    {
        Sounds.Post("PlayerJump");
        Sounds.SetMixer(Faders.Footsteps, QuietFeet);
    }

    /// <summary>Changes the sound of steps to this kind of ground.</summary>
    internal static void SetFooting(Footing ground) => Sounds.SetSwitch("FootstepStomp", ground switch
    {
        Footing.Sand => "Sand",
        Footing.Stone => "Stone",
        Footing.Snow => "Snow",
        Footing.Leaves => "Leaves",
        _ => "Earth",
    });

    public static void PlayerThrown()
    {
        Sounds.Post("PlayerThrown");
        Sounds.Post("AnimalSwallow");
    }

    /// <summary>The rider is thrown off, and his own animal lands on him.</summary>
    public static void PlayerSatOn()
    {
        Sounds.Post("PlayerThrown");
        Here?.Run(PlaySoundAfterDelay("ImpactSmack", SatOnDelay));
    }

    public static void PlayerFall() => Sounds.Post("PlayerFall");

    public static void PlayerLand()
    {
        Sounds.Post("ImpactSmall");
        Sounds.Post("FootstepStomp");
    }

    public static void MountedCrash() => Sounds.Post("ImpactCrash");
    public static void MountedWallCrash() => Sounds.Post("ImpactSmack");
    public static void JumpingCrash() => Sounds.Post("ImpactSmack");
    public static void StartFallCrash() => Sounds.Post("ImpactCrashFallStart");
    public static void FallCrash() => Sounds.Post("ImpactCrashFall");

    public static void WallCrash()
    {
        Sounds.Post("ImpactCrash");
        Sounds.Post("ImpactRockSoft");
    }

    public static void LassoWhip(Rope? rope) => Sounds.Post(rope?.sound ?? "PlayerWhip");
    public static void Portal() => Sounds.Post("Portal");

    public static void FXWhooshArrow(GameObject at) => Sounds.Post("FXWhooshArrow", at);
    public static void ArrowLand(GameObject at) => Sounds.Post("ImpactArrow", at);
    public static void FXWhooshMeteor(GameObject at) => Sounds.Post("FXWhooshMeteor", at);
    public static void FXWhooshLightning(GameObject at) => Sounds.Post("FXWhooshLightning", at);
    public static void FXCollectOxygen(GameObject at) => Sounds.Post("FXCollectOxygen", at);
    public static void FXCoinDropped(GameObject at) => Sounds.Post("FXCoinDropped", at);
}
