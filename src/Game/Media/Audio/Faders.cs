namespace Trovano;

/// <summary>The faders that the game moves, by their names in content/Sound/Mixer.txt.</summary>
static class Faders
{
    public const string Music = "musicBusVol", MusicExtras = "musicExtrasVol";
    public const string Effects = "sfxBusVol", Animals = "animalsVol", Footsteps = "footstepVol", FootstepCutOff = "footstepHPF";
    public const string Interface = "uiBusVol", Ambience = "ambBusVol", Allpass = "allpassBusVol";

    [ContentCheck("Sound/Mixer.txt")]
    static void Check(string path) => Sounds.RequireOfMixer(path,
        faders: [Music, MusicExtras, Effects, Animals, Footsteps, FootstepCutOff, Interface, Ambience, Allpass],
        scenes: ["unpaused", "paused", "advert"]);

    /// <summary>Single sounds also have faders, such as the speed of an engine or the size of a crowd.</summary>
    [ContentCheck("Sound/Recipes/*.txt")]
    static void CheckRecipes(string path) => Sounds.RequireOfRecipes(path, CodeWords.Of(typeof(Faders).Assembly));
}
