namespace Trovano;

/// <summary>Lets the moves of an animated object call for sounds.</summary>
public sealed class AudioEventAnimLink : Component
{
    public AudioEventSelector[] events = [];

    public void PlayAudioWithID(string id) => PlayEffect(Array.FindIndex(events, selector => selector.id == id));

    public void PlayEffect(int i)
    {
        if (i < 0 || i >= events.Length || TimeManager.Existing is { Paused: true }) return;
        Sounds.Post(events[i].soundFile);
    }

    /// <summary>For moves that have to name something and want nothing.</summary>
    public void PlayNoEffect() { }
}
