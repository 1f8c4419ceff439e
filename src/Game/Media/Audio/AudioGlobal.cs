namespace Trovano;

/// <summary>
/// The one place through which the game makes a sound: whoever wants one names what happened. The operations belong to
/// the class, so that nobody has to ask whether there is a scene to be heard in; what they remember belongs to the
/// manager in the scene. The listener stands on its object.
/// </summary>
public sealed partial class AudioGlobal : Singleton<AudioGlobal>
{
    const float Silent = -80, Loud = 0;

    public bool gameIsPaused, advertIsPlaying, musicMuteInSettings;

    /// <summary>None before the scene stands: sounds are heard all the same, only nothing is remembered.</summary>
    static AudioGlobal? Here => InstanceExists() ? Instance : null;

    /// <summary>Where the rider's own sounds are posted.</summary>
    static GameObject? AtPlayer => Player.Existing?.Object;

    public override void OnCreate() => _ = Instance;

    public override void OnStart()
    {
        Sounds.SetMixer(Faders.Animals, AnimalsInZoo);
        gameIsPaused = false;
        musicExtrasVolTarget = Silent;
        musicExtrasVolCurrent = 0;
    }

    public override void OnUpdate()
    {
        PlaceListener();
        Calm(ref alertCounterCooldown, ref alertCounter);
        Calm(ref cashCounterCooldown, ref cashCounter);
        Calm(ref multiplierCounterCooldown, ref multiplierCounter);
        FadeMusicExtras();
    }

    /// <summary>To be run as a routine.</summary>
    public static Steps PlaySoundAfterDelay(string soundEvent, float delay)
    {
        yield return Seconds(delay);
        Sounds.Post(soundEvent);
    }
}
