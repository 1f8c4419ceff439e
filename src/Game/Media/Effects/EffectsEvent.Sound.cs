namespace Trovano;

public sealed partial class EffectsEvent
{
    /// <summary>How far behind the rider small noises are no longer played, in metres.</summary>
    const float OutOfEarshot = 5;

    void PlaySound(Animal? source)
    {
        if (Allows(source, onlyWhenRidden) && !IsLeftBehind())
        {
            if (soundEvent == "FXAlert") AudioGlobal.FXAlert(Object);
            else if (positional) PlayFootStepSound(source, true);
            else Sounds.Post(soundEvent);
        }
        foreach (var (param, value) in soundParams) Sounds.SetParameter(soundEvent, param, value, Object);
    }

    bool IsLeftBehind() =>
        soundEvent is "FootstepSplash" or "FootstepMud" or "FXCrateBounce"
        && Player.Existing is { } player && Position.Z < player.Position.Z - OutOfEarshot;

    /// <summary>Plays a step. It sounds as heavy as the animal, and paws sound different from hooves.</summary>
    public void PlayFootStepSound(Animal? sourceAnimal, bool atEffect)
    {
        var source = sourceAnimal.Live;
        var genus = source?.animalVariantMeta?.genusName ?? GenusName.none;
        if (onlyWhenRidden && source is { isInIce: true } && genus.IsAnyOf(GenusName.walrus, GenusName.seal)) return;
        if (source is { state: AnimalState.ridden }) AudioGlobal.SetFootstepVolume(source);
        string ev = soundEvent;
        if (onlyWhenRidden && source is not null)
        {
            // This zebra rolls on light, so only its own hum is heard.
            if (source.animalVariantMeta?.id == "zebra5") Sounds.SetMixer(Faders.Footsteps, -80);
            if (HasPaws(genus)) ev = "FootstepBigPaw";
        }
        Sounds.Post(ev, atEffect ? Object : source?.Object);
    }

    static bool HasPaws(GenusName genus) => genus.IsAnyOf(
        GenusName.bear, GenusName.wolf, GenusName.gorilla, GenusName.lion, GenusName.tiger,
        GenusName.rabbit, GenusName.fox, GenusName.dropbear, GenusName.seal, GenusName.polarbear,
        GenusName.ankylosaurus, GenusName.monkey, GenusName.panda);
}
