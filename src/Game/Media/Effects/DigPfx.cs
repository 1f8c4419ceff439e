namespace Trovano;

/// <summary>The earth that a digging animal throws up. It also makes the world sound muffled.</summary>
public sealed class DigPfx : Component
{
    public Particles[] pfxList = [];

    public void EnablePfx()
    {
        Object.On = true;
        foreach (var particles in pfxList) particles.Play();
        AudioGlobal.StartDigging();
    }

    public void DisablePfx(bool disableDiggingAudio)
    {
        if (disableDiggingAudio) AudioGlobal.StopDigging();
        Object.On = false;
    }

    public void PausePfx()
    {
        AudioGlobal.StopDigging();
        foreach (var particles in pfxList) particles.Pause();
    }
}
