namespace Trovano;

/// <summary>The one place through which the game makes a sound. Whoever wants one names what happened.</summary>
public sealed partial class AudioGlobal : Component
{
    /// <summary>To be run as a routine.</summary>
    static Steps PlaySoundAfterDelay(string soundEvent, float delay)
    {
        yield return Waits.Seconds(delay);
        Sounds.Post(soundEvent);
    }
}
