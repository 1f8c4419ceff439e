namespace Trovano;

/// <summary>What the game moves on the mixing desk, by the names that content/Sound/Mixer.txt has to give.</summary>
static class Faders
{
    public const string Music = "musicBusVol", MusicExtras = "musicExtrasVol";
    public const string Effects = "sfxBusVol", Animals = "animalsVol", Footsteps = "footstepVol", FootstepCutOff = "footstepHPF";
    public const string Interface = "uiBusVol", Ambience = "ambBusVol", Allpass = "allpassBusVol";

    [ContentCheck("Sound/Mixer.txt")]
    static void Check(string path) => Sounds.RequireOfMixer(path,
        faders: [Music, MusicExtras, Effects, Animals, Footsteps, FootstepCutOff, Interface, Ambience, Allpass],
        scenes: ["unpaused", "paused", "advert"]);

    /// <summary>Single sounds have faders too: the speed of an engine, the size of a crowd.</summary>
    [ContentCheck("Sound/Recipes/*.txt")]
    static void CheckRecipes(string path) => Sounds.RequireOfRecipes(path, CodeWords.Of(typeof(Faders).Assembly));
}
