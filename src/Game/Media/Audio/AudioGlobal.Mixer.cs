namespace Trovano;

// The mix of all sounds: how it changes for pauses, adverts and under the earth, and the switches of the settings.
public sealed partial class AudioGlobal
{
    const float AllpassLevel = -2;

    public static void SwitchToPaused(float time)
    {
        Here?.gameIsPaused = true;
        Sounds.Snapshot("paused", time);
        StopSliding();
    }

    public static void SwitchToUnpaused(float time)
    {
        Here?.gameIsPaused = false;
        Sounds.Snapshot("unpaused", time);
    }

    public static void StartAdvert()
    {
        Sounds.Snapshot("advert", .01f);
        Here?.advertIsPlaying = true;
    }

    public static void StopAdvert()
    {
        Sounds.Snapshot("unpaused", .25f);
        Here?.advertIsPlaying = false;
    }

    public static void StartDigging()
    {
        Sounds.Post("EmitDig", AtPlayer);
        SwitchUnderground("paused", .5f);
    }

    public static void StopDigging()
    {
        if (!Sounds.IsPlaying("EmitDig", AtPlayer)) return;
        Sounds.Stop("EmitDig", AtPlayer);
        SwitchUnderground("unpaused", .1f);
    }

    /// <summary>Makes the world sound muffled under the earth, as during a pause. Does nothing during a real pause or an advert.</summary>
    static void SwitchUnderground(string snapshot, float time)
    {
        if (Here is not ({ advertIsPlaying: true } or { gameIsPaused: true })) Sounds.Snapshot(snapshot, time);
    }

    public static void MuteMusic(bool mute, bool temporary)
    {
        Sounds.SetMixer(Faders.Music, mute ? Silent : Loud);
        if (!temporary && Here is { } audio) audio.musicMuteInSettings = mute;
    }

    public static void MuteSFX(bool mute)
    {
        Sounds.SetMixer(Faders.Effects, mute ? Silent : Loud);
        Sounds.SetMixer(Faders.Interface, mute ? Silent : Loud);
        Sounds.SetMixer(Faders.Ambience, mute ? Silent : Loud);
        Sounds.SetMixer(Faders.Allpass, mute ? Silent : AllpassLevel);
    }

    /// <summary>Changes the sound of steps by the animal's weight: light animals are bright, heavy ones dull and quiet.</summary>
    public static void SetFootstepVolume(Animal? sourceAnimal)
    {
        float light = sourceAnimal.Alive ? 1 - sourceAnimal.weight / 10f : 1, bright = Math.Clamp(light * light * light * light, 0, 1);
        Sounds.SetMixer(Faders.FootstepCutOff, 20000 * bright);
        Sounds.SetMixer(Faders.Footsteps, 24 * bright + QuietFeet);
    }

    public static void InitPlayerFeet() => SetFootstepVolume(Player.Existing?.steed);
}
