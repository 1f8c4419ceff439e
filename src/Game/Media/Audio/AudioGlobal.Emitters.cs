/*
 * Starts and stops lasting sounds by posting an event on an object and later stopping the same
 * event on that same object. Slides, rolls and flames sit at the player, the mission timer at the
 * audio object if there is one, hover and special sounds at the animal. No field here remembers
 * what was started, so callers must pair a start with its stop.
 */
namespace Trovano;

// Sounds that last until they are stopped: slides, flames, clocks, targets and special animals.
public sealed partial class AudioGlobal
{
    public static void StartSliding() => Sounds.Post("EmitSlide", AtPlayer);
    public static void StopSliding() => Sounds.Stop("EmitSlide", AtPlayer);
    public static void StartRolling() => Sounds.Post("EmitRoll", AtPlayer);
    public static void StopRolling() => Sounds.Stop("EmitRoll", AtPlayer);
    public static void EnterWeb() => Sounds.Post("ImpactWeb", AtPlayer);

    public static void FireIgnite()
    {
        Sounds.Post("ImpactFireIgnite");
        Sounds.Post("EmitFire", AtPlayer);
    }

    public static void FireCrash()
    {
        Sounds.Post("ImpactFire");
        StopPlayerFire();
    }

    public static void FireExtinguish()
    {
        Sounds.Post("ImpactFireExtinguish");
        StopPlayerFire();
    }

    /// <summary>
    /// Both sounds have to end, because UpdateOnFire adds AmbFire to EmitFire at stage 2; stopping
    /// only one would leave part of a large fire audible.
    /// </summary>
    public static void StopPlayerFire()
    {
        Sounds.Stop("EmitFire", AtPlayer);
        Sounds.Stop("AmbFire", AtPlayer);
    }

    /// <summary>Makes a small fire quiet and high, and a large one loud and deep.</summary>
    public static void UpdateOnFire(int burnStage)
    {
        // Stages 0, 1 and 2 give volumes .5, .75 and 1 and pitches 1.5, 1.25 and 1; any other
        // stage leaves the sound as it was.
        if (burnStage is < 0 or > 2) return;
        Sounds.SetVolume("EmitFire", .5f + burnStage * .25f, AtPlayer);
        Sounds.SetPitch("EmitFire", 1.5f - burnStage * .25f, AtPlayer);
        if (burnStage == 2) Sounds.Post("AmbFire", AtPlayer);
    }

    public static void StartFXMissionTimer()
    {
        Sounds.Post("FXMissionTimerStart");
        FXMissionTimerTick();
    }

    public static void FXMissionTimerTick() => Sounds.Post("FXMissionTimer", Here?.Object);

    public static void StopFXMissionTimer()
    {
        if (Sounds.IsPlaying("FXMissionTimer", Here?.Object)) Sounds.Stop("FXMissionTimer", Here?.Object);
    }

    /// <summary>Played while the player aims at an animal.</summary>
    public static void FXAnimalHover(GameObject at) => Sounds.Post("FXAnimalHover", at);
    public static void StopAnimalHover(GameObject at) => Sounds.Stop("FXAnimalHover", at);

    public static void EmitSpecialStart(Animal animal)
    {
        if (SpecialEmitter(animal) is { } ev) Sounds.Post(ev, animal.Object);
    }

    public static void EmitSpecialStop(Animal? animal)
    {
        if (animal.Alive && SpecialEmitter(animal) is { } ev) Sounds.Stop(ev, animal.Object);
    }

    /// <summary>
    /// The first matching arm wins, and null means no special sound. EmitSpecialStop asks again
    /// here, so the animal's variant must stay the same between start and stop, or the sound that
    /// was started would play on.
    /// </summary>
    static string? SpecialEmitter(Animal animal) => animal.animalVariantMeta switch
    {
        { id: "zebra5" } => "EmitTron",
        { id: "buffalo5" } => "EmitDiablo",
        { id: "vulture5" } => "EmitRocket",
        { id: "bear5" } => "EmitRocketBig",
        { id: "giraffe1" } => "EmitCoal",
        { id: "gorilla5" } => "EmitVolcano",
        { id: "wolf1" or "phoenix0" } => "EmitFire",
        { genusName: var genus } when genus == GenusName.penguin => "EmitSlide",
        { genusName: var genus } when genus == GenusName.dragon => "EmitDragon",
        { genusName: var genus } when genus == GenusName.dragonfly => "EmitFlutter",
        { genusName: var genus } when genus.IsAnyOf(GenusName.pillbug, GenusName.centipede) => "EmitScuttle",
        _ => null,
    };
}
