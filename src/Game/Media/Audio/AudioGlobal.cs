namespace Trovano;

/// <summary>
/// The one place through which the game makes sounds: there is a method for everything that can be heard. They are static, so that callers need not
/// know whether there is a scene; what has to be remembered belongs to the manager in the scene. The listener stands on the manager's object.
/// </summary>
public sealed partial class AudioGlobal : Singleton<AudioGlobal>
{
    const float Silent = -80, Loud = 0;

    public bool gameIsPaused, advertIsPlaying, musicMuteInSettings;

    /// <summary>Null before there is a scene. Sounds are then played all the same, but nothing is remembered.</summary>
    static AudioGlobal? Here => InstanceExists() ? Instance : null;

    /// <summary>The object at which the rider's own sounds are played.</summary>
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

    /// <summary>A routine, to be run by whoever needs it.</summary>
    public static Steps PlaySoundAfterDelay(string soundEvent, float delay)
    {
        yield return Seconds(delay);
        Sounds.Post(soundEvent);
    }
}
