namespace Trovano;

/// <summary>Lets the moves of an animated object call for sounds.</summary>
public sealed class AudioEventAnimLink : Component
{
    public AudioEventSelector[] events = [];

    public void PlayEffect(int i)
    {
        if (i < 0 || i >= events.Length || TimeManager.Existing is { Paused: true }) return;
        Sounds.Post(events[i].soundFile);
    }
}
