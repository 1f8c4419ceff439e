using System.Collections.Frozen;

namespace Trovano;

/// <summary>Which call an animal has, and how high. A variant with a voice of its own stands in a row of its own.</summary>
public sealed record AnimalVoice(GenusName Genus, string Voice, float Pitch, float BabyPitch, string Variant = "")
{
    static readonly FrozenDictionary<(GenusName, string), AnimalVoice> voices =
        Content.Table<AnimalVoice>("Sound/Voices").ToFrozenDictionary(voice => (voice.Genus, voice.Variant));

    [ContentCheck("Sound/Voices.csv")]
    static void Check(string path)
    {
        foreach (var voice in Content.Table<AnimalVoice>(path))
            if (!Sounds.Has(voice.Voice)) throw Content.Wrong(voice, nameof(Voice), $"there is no sound \"{voice.Voice}\"");
    }

    static readonly AnimalVoice none = new(GenusName.none, "BarkEmpty", 1, 1);

    public static AnimalVoice Of(GenusName genus, string animalID) =>
        voices.GetValueOrDefault((genus, animalID)) ?? voices.GetValueOrDefault((genus, "")) ?? none;
}
