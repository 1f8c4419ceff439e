namespace Trovano;

/// <summary>Plays sounds when an object's animation asks for them.</summary>
public sealed class AudioEventAnimLink : Component
{
    public AudioEventSelector[] events = [];

    public void PlayAudioWithID(string id) => PlayEffect(Array.FindIndex(events, selector => selector.id == id));

    public void PlayEffect(int i)
    {
        if (i < 0 || i >= events.Length || TimeManager.Existing is { Paused: true }) return;
        Sounds.Post(events[i].soundFile);
    }

    /// <summary>For animations that need to name a method although nothing should happen.</summary>
    public void PlayNoEffect() { }
}
